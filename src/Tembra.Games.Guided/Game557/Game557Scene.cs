using Tembra.Art.Sketching;
using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Hinting;
using Tembra.Games.Guided.Keepsakes;

namespace Tembra.Games.Guided.Game557;

/// <summary>In the city, the child matches numerals with dots, and each match lights another floor of a tower.</summary>
public sealed class Game557Scene() : GuidedScene(557, Setting.City, new MatchTheNumeral(level: 3))
{
    private const int Floors = 5;
    private const float FloorHeight = 62;

    private static readonly Vector2 TowerFoot = new(3, -0.6f);

    protected override Line Story =>
        new("Let's turn on the lights in the new tower!", "¡Vamos a encender las luces de la torre nueva!");

    protected override int RoundCount => Floors;

    private static Sprite Tower =>
        Drawn.Sprite(
            "dark tower",
            s =>
            {
                var wall = new Ink(Palette.Blue);
                s.Shadow(0, 0, 110);
                s.Bold(Forms.Box(-96, -(Floors + 1) * FloorHeight, 192, (Floors + 1) * FloorHeight, 6), wall, 6);
                s.Bold(Forms.Box(-106, -(Floors + 1) * FloorHeight - 14, 212, 20, 8), wall.Dark(0.25f), 3);
                s.Flat(Forms.Box(-22, -50, 44, 50, 6), new Ink(Palette.Brown));
                for (var floor = 1; floor <= Floors; floor++)
                    Windows(s, floor, Ink.Dusk);
            }
        );

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_557_ChallengeController());
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = Bounds.Around(new Vector2(-1.6f, 2.3f), new Vector2(4.4f, 3.2f)),
                Motion = Motions.Bob,
            }
        );
        stage.FramedOptions(game, FrameShapes.Card, new() { Size = new(2.7f), Layout = Layout.Ground(-3.8f) });
        game.optionToWiggleInfinitely = stage.Hinted().Right.Object;
        stage.RevealOptions = game.FadeInOptions;
        stage.PointsOutAfterHint(game.WiggleOption);
        stage.Prop(Tower, TowerFoot, order: -15);
        stage.Sprouts(
            round =>
                stage.Prop(
                    Drawn.Sprite($"lit floor {round.Number}", s => Windows(s, round.Number, new Ink(Palette.Yellow))),
                    TowerFoot,
                    order: -14
                ),
            Sounds.Ding
        );
    }

    private static void Windows(Sketch s, int floor, Ink ink)
    {
        foreach (var x in (float[])[-76, -21, 34])
            s.Flat(Forms.Box(x, -floor * FloorHeight - 48, 42, 40, 6), ink);
    }
}
