using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.SlotRows;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game255;

/// <summary>In the city, the child orders the builder's plans by height, and the street gains a house for each row.</summary>
public sealed class Game255Scene() : ChallengeScene(255, Setting.City, new SizeOrder(level: 3))
{
    public override Sprite Icon => Pictures.Builder;

    protected override Line Story =>
        new(
            "We are building houses, but our drawings are mixed up!",
            "Estamos construyendo casas, ¡pero los dibujos están revueltos!"
        );

    protected override void Build(Stage stage)
    {
        var board = stage.Prop(SlotRow.Board(850, 230, legs: 100), new Vector2(0, 1.6f), order: -9);
        stage.Ending.Before.Fade(board, 0);
        new SlotRow(hue => Cards.Blank(hue, 170, 220)) { SlotLevel = 1.6f, HomeLevel = -2.6f }.Build(stage);
        stage.Sprouts(
            round =>
                stage.Prop(
                    House(Hue.At(round.Index)),
                    new Vector2(stage.InRow(round, 1.7f), -1.2f),
                    size: 1.65f,
                    order: -8
                ),
            Sounds.Thud
        );
    }

    private static Sprite House(Hue hue) =>
        Drawn.Sprite(
            $"{hue} house with a door",
            s =>
            {
                s.Shadow(0, 0, 72);
                s.Solid(Box(-56, -64, 112, 64, 3), new Ink(hue.Color).Light(0.25f), 4);
                s.Flat(Box(-40, -48, 30, 48, 4), Paints.Bark);
                s.Flat(Box(12, -48, 28, 32, 4), 0xE4F6FF);
                s.Solid(Polygon(-68, -64, 0, -104, 68, -64).Rounded(2), Paints.Cherry, 3);
            }
        );
}
