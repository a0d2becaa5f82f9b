/*
 * Builds a game that matches a written number word to its numeral, with four globes on the ground
 * as options. Each round's word card belongs to that round's group, and NameOf writes it in the
 * current language. The snowman is placed once for the whole game, grows along the way, and is
 * enlarged and moved to the middle at the end. The closing cards pair each numeral with its word.
 */
namespace Tembra.Games.Guided.Game621;

/// <summary>
/// On the ice, the child sees and hears a number word and finds its figure in a snow globe, while a snowman grows.
/// </summary>
public sealed class Game621Scene() : GuidedScene(621, Setting.Ice, new NumeralNames(level: 3))
{
    protected override Line Story =>
        new("Every number has a name that we can write.", "Cada número tiene un nombre que podemos escribir.");

    /// <summary>
    /// One round more than the graded challenges.
    /// </summary>
    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            FrameProps.Globe,
            new()
            {
                Count = 4,
                Size = new(2.1f, 2.5f),
                Layout = Layout.Ground(-3.8f),
            },
            OptionPart.Picture
        );
        var game = stage.Controller(new Override_Gp_Game621_ChallengeController { greenFrame = frames.Green });
        foreach (var round in stage.Rounds)
            stage
                .Prop(Cards.Word(NameOf(round), Hue.Blue).Fitted(6, 2.2f), new Vector2(0, 2.9f), parent: round.Group)
                .HeldUp(stage);
        // The rules give full marks at the end, and this signal reports the completed challenges
        // before the ending plays.
        stage.Ending.Before.Signal(game.UpdateSuccessfullCompleteChallenges);
        var snowman = stage.Standing(Pictures.Snowman, new Vector2(2.6f, -1.25f), size: 2.4f, order: -15);
        stage.Grows(snowman, Sounds.Rustle, from: 0.55f);
        stage.Ending.Before.Scale(snowman, 1.4f, 0.8).Move(snowman, new Vector2(0, -1.9f), seconds: 0.8);
        // The numerals are collected before any card is made, because the lettering of each one is
        // chosen with the whole set in view.
        var numbers = stage.Each(round => $"{round.Right.Choice.Value}");
        stage.Reunites(
            round =>
                Cards.Labelled(Lettering.Of(numbers[round.Index], among: numbers), NameOf(round), Hue.At(round.Index)),
            level: -4.1f,
            size: 2
        );
    }

    private string NameOf(StagedRound round)
    {
        // The wording takes a whole number, so a fraction would be cut off. Any language other
        // than Spanish gets the English word.
        var number = (int)round.Right.Choice.Value;
        return Language == Language.Spanish ? Wording.Spanish(number) : Wording.English(number);
    }
}
