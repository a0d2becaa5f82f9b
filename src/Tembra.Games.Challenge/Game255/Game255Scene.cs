using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.SlotRows;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game255;

/// <summary>In the city, the child orders the builder's plans by height, and a house gains a floor for each row.</summary>
public sealed class Game255Scene() : ChallengeScene(255, Setting.City, new SizeOrder(level: 3))
{
    private const float FloorHeight = 0.8f;
    private static readonly Vector2 Site = new(-4.5f, -1.2f);

    public override Sprite Icon => Pictures.Builder;

    protected override Line Story =>
        new("The builders have mixed up their drawings!", "¡Los albañiles revolvieron sus dibujos!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        stage.Prop(Plot, Site, order: -11);
        stage.Prop(SlotRow.Board(710, 230, legs: 100), new Vector2(1, 1.6f), order: -9);
        new SlotRow(hue => Cards.Blank(hue, 170, 220))
        {
            SlotLevel = 1.6f,
            Width = 8.6f,
            Middle = 1,
        }.Build(stage);
        stage.Sprouts(
            round =>
                stage.Prop(
                    Storey(Hue.At(round.Index), isGround: round.Index == 0),
                    Site + Vector2.UnitY * FloorHeight * round.Index,
                    order: -10
                ),
            Sounds.Thud
        );
    }

    /// <summary>What the house is built on.</summary>
    private static Sprite Plot =>
        Drawn.Sprite(
            "building plot",
            s =>
            {
                s.Shadow(0, 4, 92);
                s.Bold(Box(-72, -6, 144, 18, 5), Paints.Stone, 4);
            }
        );

    /// <summary>A floor with a roof, of which the next floor leaves only the eaves.</summary>
    private static Sprite Storey(Hue hue, bool isGround) =>
        Drawn.Sprite(
            $"{hue} storey{(isGround ? " with a door" : "")}",
            s =>
            {
                s.Bold(Box(-56, -64, 112, 64, 3), new Ink(hue.Color), 4);
                if (isGround)
                    s.Bold(Box(-40, -48, 30, 48, 4), Paints.Bark, 3);
                else
                    s.Bold(Box(-40, -48, 28, 32, 4), 0xE4F6FF, 0);
                s.Bold(Box(12, -48, 28, 32, 4), 0xE4F6FF, 0);
                s.Bold(Polygon(-68, -64, 0, -104, 68, -64).Rounded(2), Paints.Cherry, 3);
            }
        );
}
