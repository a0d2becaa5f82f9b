/*
 * Sets up bare, breathing penguins as options, hands over the voice after the intro, and lets the
 * right penguin hop before the praise. The wrong ones stay visible, and at the end the penguins of
 * the last round come back as a row.
 */
namespace Tembra.Games.Guided.Game027;

/// <summary>On the ice, the child finds the biggest or the smallest penguin.</summary>
public sealed class Game027Scene() : GuidedScene(27, Setting.Ice, new BigAndSmall(level: 1, Pictures.Penguin))
{
    protected override Line Story => new("Here comes the penguin family!", "¡Aquí viene la familia de pingüinos!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new GP_Game_027ChallengeController());
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(3.2f, 4),
                Layout = Layout.Ground(y: -3.2f),
                Motion = Motions.Breathe,
            }
        );

        stage.Intro.After.Signal(game.SwitchTOFirstMouthResolver);
        foreach (var round in stage.Rounds)
            round.Correct.Before.Play(round.Right.Object, Motions.Hop).Sound(Sounds.Hop);

        // The others stay, to compare it with.
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;

        // The family lines up by size.
        var family = stage.Rounds[^1].Options.OrderByDescending(penguin => (int)penguin.Choice.Value);
        // Takes its penguins from the last round alone, the highest choice value first, and needs
        // that value to be castable to an int.
        stage.Reunites(
            family.Select(penguin => penguin.Choice.Picture),
            level: -3.3f,
            step: 2.9f,
            size: 3.2f,
            isToScale: true
        );
    }
}
