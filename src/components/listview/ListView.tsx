import { Component } from 'react';
import { ScrollView } from 'react-native';

export class ListView extends Component<any, { rows: any[] }> {
  state = { rows: [] as any[] };
  scroll: ScrollView | null = null;
  componentDidMount() {
    this.props.onFetch(1, (rows: any[]) => this.setState({ rows }), () => {});
  }
  scrollToTop() {
    this.scroll?.scrollTo({ y: 0 });
  }
  render() {
    return (
      <ScrollView ref={(r) => void (this.scroll = r)} style={{ flex: 1 }}>
        {this.state.rows.map((row, i) => this.props.renderItem(row, i))}
      </ScrollView>
    );
  }
}
