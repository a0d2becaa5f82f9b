namespace Tembra.Games.Sets.Gardens;

/// <summary>A row of little heaps of earth, out of which a flower comes up with each right answer.</summary>
public static class FlowerRow
{
    private const float Step = 1.9f;

    public static void GrowsFlowers(this Stage stage, float level) =>
        stage.Sprouts(
            round =>
            {
                var place = new Vector2(stage.InRow(round, Step), level);
                stage.Prop(OutdoorArt.Soil, place, size: 1.2f, order: 21);
                return stage.Standing(
                    round.Index % 2 == 0 ? Pictures.Sunflower : Pictures.Tulip,
                    place,
                    size: 1.5f,
                    order: 20
                );
            },
            Sounds.Pop
        );
}
