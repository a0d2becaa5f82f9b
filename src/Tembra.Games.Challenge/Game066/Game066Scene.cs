namespace Tembra.Games.Challenge.Game066;

/// <summary>
/// In the field, the child tells what comes first, and a tulip grows in its pot with every right answer.
/// </summary>
public sealed class Game066Scene() : ChallengeScene(66, Setting.Field, new FirstAndNext(level: 2))
{
    private const int PairedRounds = 2;
    private const double SwapTime = 0.7;

    private static readonly Vector2 Pot = new(-4.2f, -3.7f);

    public override Sprite Icon => Pictures.Tulip;

    protected override Line Story => new("Help my tulip grow!", "¡Ayuda a mi tulipán a crecer!");

    protected override int RoundCount => 6;

    /// <summary>One level has only five changes, so the last round borrows the hardest of all.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge < RoundCount ? round : new FirstAndNext(Lesson.TopLevel).Rounds(Language, challenge - 1, Number)[^1];

    protected override void Build(Stage stage)
    {
        var director = new Game_066_GameController { gameData = stage.Rules };
        stage.Director = director;
        var game = stage.Controller(new ChallengeController());
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = FrameProps.Easel,
                Size = new(3.2f, 4.2f),
                Layout = Layout.At(new(-1.2f, -3.6f), new(3, -3.6f)) with { Anchor = 0.02f },
            }
        );
        stage.Standing(Greenery.ClayPot, Pot, size: 1.1f);
        stage.Grows(
            stage
                .Prop(Pictures.Tulip.Sprite.OnItsFeet(), Pot + Vector2.UnitY * 0.85f, size: 1.7f, order: -1)
                .Animated(Motions.Sway),
            Sounds.SlideUp
        );

        stage.Reunites(round => round.Answer, level: -3.6f, step: 1.4f, size: 1.7f, middle: 0.8f);

        // Both pictures are spoken of, so both are seen, in their order, and the one that comes first is ticked.
        foreach (var round in stage.Rounds)
        {
            var praise = round
                .Correct.Speech.Clear()
                .Signal(() => round.Right.Mark.Active = true, "tick what comes first")
                .Say(Patter.Praise(Number + round.Number))
                .Signal(game.FadeInAllOptionSprites);
            PutInOrder(round, praise).Say(round.Lesson.Explanation);
            PutInOrder(round, round.Skip.Before);
        }
        foreach (var round in stage.Rounds.Take(PairedRounds))
            Steps
                .Together([round.Skip.Before, round.Options.First(option => !option.IsRight).Feedback.Before])
                .Signal(director.CheckOppSuccess);
    }

    private static Steps PutInOrder(StagedRound round, Steps when)
    {
        var places = round.Options.Select(option => option.Home).OrderBy(home => home.X);
        foreach (var (option, place) in round.Options.OrderBy(option => !option.IsRight).Zip(places))
            when.Move(option.Object, place, SwapTime);
        return when.Wait(SwapTime);
    }
}
