/*
 * Builds a find-all game with five photos on a washing line and a nest of eggs below it. The
 * controller supplies the fade that reveals the options, so it is created before RevealOptions is
 * set. Each round owns one egg and one hidden turtle, and its Solved story swaps the two and sends
 * the turtle off.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game581;

/// <summary>
/// At the lagoon, the child finds both photos of animals that are alike, and a baby turtle hatches each time.
/// </summary>
public sealed class Game581Scene() : ChallengeScene(581, Setting.Lagoon.Without("hut"), new AnimalsAlike(level: 4))
{
    /// <summary>
    /// The hollow, the eggs and the turtles are placed from this point. Only the x where each
    /// turtle's walk ends is independent of it.
    /// </summary>
    private static readonly Vector2 Nest = new(3.75f, -3.1f);

    private static readonly Sprite Hollow = Drawn.Sprite(
        "hollow in the sand",
        s =>
        {
            Ink sand = 0xF6D09C;
            s.Solid(Forms.Oval(0, 0, 92, 36), sand, 5);
            s.Flat(Forms.Oval(0, -3, 66, 22), sand.Dark(0.22f));
        },
        Posture.Floats
    );

    private static readonly Sprite Egg = Drawn.Sprite(
        "turtle egg",
        s => s.Bold(Forms.Oval(0, 0, 17, 20), Ink.White, 5),
        Posture.Floats
    );

    public override Sprite Icon => Pictures.Camera;
    protected override Line Story =>
        new("Let's look at our photos while the turtles hatch!", "¡Miremos las fotos mientras nacen las tortugas!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_581_ChallengeController());
        stage.Keyboard = new Game_581_KeyBoardAccessibility();
        stage.RevealOptions = game.FadeInOptions;
        stage.Options(
            new()
            {
                Count = 5,
                OnHue = FrameProps.Photo,
                Layout = Layout.WashingLine(3) with { Places = Layout.Row(3, width: 12.5f).Places },
                Motion = Motions.Sway,
            }
        );
        stage.Reunites(round => round.Answers.Resting(Posture.Floats), level: 1.9f, step: 2.45f, size: 2.3f);
        stage.Prop(Hollow, Nest, size: 3, order: -2);
        foreach (var round in stage.Rounds)
        {
            var turtle = stage.Standing(Pictures.Turtle, Nest, size: 1.35f).Hidden();
            // Eggs lie 0.3 apart around the nest, with odd ones 0.1 lower: index 0 is at (3.15,
            // -3) and index 1 at (3.45, -3.1).
            var egg = stage.Prop(Egg, Nest + new Vector2(0.3f * (round.Index - 2), 0.1f - 0.1f * (round.Index % 2)));
            // The turtle is shown before it moves, as it was built hidden. Walks end 1.4 apart, at
            // x -4.15 for index 0 and -2.75 for index 1.
            round
                .Solved.Story.Sound(Sounds.Shutter)
                .Hide(egg)
                .Show(turtle)
                .Move(turtle, new Vector2(1.4f * round.Index - 4.15f, Nest.Y), seconds: 2);
        }
    }
}
