/*
 * Stages three rounds in which a numeral on a red balloon is matched to one of the cards below.
 * Build sets the controller, then the balloons, then the options, whose two calls split the rounds
 * between them.
 */
namespace Tembra.Games.Guided.Game010;

/// <summary>In the city, the child reads a numeral and finds the card with as many dots.</summary>
public sealed class Game010Scene() : GuidedScene(10, Setting.City, new MatchTheNumeral(level: 1))
{
    protected override Line Story => new("This balloon brings us numbers!", "¡Este globo nos trae números!");
    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        stage.Reunites(
            round => Holders.Balloon(Hue.Red).With(round.Lesson.Shown[0]),
            level: 0.2f,
            step: 2.8f,
            size: 3.4f
        );
        stage.Controller(new GP_Game_010_Challengecontroller());
        var balloons = stage.Subjects(new() { On = Holders.Balloon(Hue.Red), Motion = Motions.Bob });
        var style = new OptionStyle { Layout = Layout.Ground(y: -3.6f), FreshEachRound = true };
        // Rounds 1 and 2 offer two cards, with the right one at index 1 and then at index 0.
        stage.Options(style with { Count = 2, In = round => round.Number < 3, RightAt = round => round == 1 ? 1 : 0 });
        // Round 3 keeps the style's own Count, and its right card is at index 1.
        stage.Options(style with { In = round => round.Number == 3, RightAt = _ => 1 });
        // Pairs each round with its balloon by order, so both hop together on a right answer.
        foreach (var (round, balloon) in stage.Rounds.Zip(balloons))
            round.Correct.Before.Play(round.Right.Object, Motions.Hop).Play(balloon[0].Owner, Motions.Hop);
        stage.Reunites(round => round.Answer, level: -3.6f, step: 2.8f, size: 2.2f);
    }
}
