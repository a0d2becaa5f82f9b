using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game577;

using Game = Override_Game_577_ChallengeController;

/// <summary>
/// At the tree house, solids pop out of Wrenli's presents, and a balloon goes up for each that the child finds.
/// </summary>
public sealed class Game577Scene() : ChallengeScene(577, Setting.TreeHouse, new SolidShapes(level: 3))
{
    private static readonly Vector2 Size = new(1.7f);

    /// <summary>
    /// Below the middle of its place. A solid is described standing just behind the rim, and is seen whole.
    /// </summary>
    private const float RimOfBox = 0.45f;

    /// <summary>The star shines beside the box, and hides nothing of the solid that is described.</summary>
    private static readonly Vector2 BesideSolid = new(1.1f, -4.2f);

    public override Sprite Icon => Pictures.Gift;
    protected override Line Story =>
        new(
            "It is Wrenli's birthday. What is in the presents?",
            "Es el cumpleaños de Wrenli. ¿Qué hay en los regalos?"
        );

    /// <summary>The presents are rectangular prisms themselves, and no solid is asked for twice in a row.</summary>
    protected override bool Suits(Round round, int challenge) =>
        !round.Right[0].Value.Equals(Shapes.Prism) && round.Right[0].Value.Equals(Shapes.Cone) == (challenge == 5);

    protected override void Build(Stage stage)
    {
        var wrenli = Character.Wrenli.Create(
            new SceneObject("Wrenli's place", stage.Play) { Position = new(0, -1.3f), Scale = new(0.85f) }
        );
        var game = stage.Controller(new Game { wrenliObj = wrenli.Owner });
        stage.Keyboard = new Override_Game_577_KeyboardAccessibilityManager();
        stage.RevealOptions = game.FadeInSpritesNew;
        stage.Options(
            new()
            {
                Count = 4,
                IsBare = true,
                Size = Size,
                Layout = Layout.At(new(-4, -0.9f), new(-1.65f, -1.75f), new(1.65f, -1.75f), new(4, -0.9f)),
                Mark = size => Marks.Star(size + BesideSolid),
            }
        );

        foreach (var (place, option) in stage.Rounds[0].Options.Index())
        {
            var holder = option.Object.Parent!;
            var box = stage.Prop(OpenPresent(Hue.At(place)), holder.Position, parent: holder, order: 20);
            box.Name = Game.Companion;
            box.Add(new FadesWith { Leader = option.Object.Picture() });
        }
        foreach (var round in stage.Rounds)
        {
            var (solid, inBox) = (round.Right.Object, round.Right.Home);
            var rise = Math.Max(0, -round.Answer.TraceOutline().Min(point => point.Y) - RimOfBox);
            round.Solved.Before.Move(solid, inBox + Vector2.UnitY * rise, seconds: 0.4);
            round.Solved.After.Move(solid, inBox, seconds: 0.4);
        }
        stage.Gathers(
            round =>
                stage
                    .Prop(
                        Pictures.Balloon,
                        new Vector2(stage.InRow(round, step: 1.4f), 3.2f - round.Index % 2 * 0.6f),
                        size: 1.6f,
                        order: 30
                    )
                    .Animated(Motions.Bob),
            Sounds.SlideUp
        );
        stage.Reunites(round => round.Right.Choice.Picture, level: -3.5f, step: 1.7f, size: 1.3f);
    }

    /// <summary>Its pivot is the middle of what is coming out of it.</summary>
    private static Sprite OpenPresent(Hue hue) =>
        Drawn.Sprite(
            $"{hue} open present",
            s =>
            {
                var paper = new Ink(hue.Color);
                s.Shadow(0, 132, 88);
                s.Bold(Box(-72, 40, 144, 92, 6), paper, 6);
                s.Bold(Polygon(72, 40, 97, 20, 91, 52, 72, 60).Paired, paper.Light(0.3f), 2);
                s.Flat(Box(-11, 42, 22, 88), Paints.Linen);
            }
        );
}
