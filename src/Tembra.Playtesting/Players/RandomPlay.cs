using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>
/// Two minutes of random input in a game, after which a calm child tries to finish it. The answer key cannot undo every
/// muddle, so a game that still takes moves may be left by the stop sign instead; one that takes none has frozen.
/// </summary>
public sealed class RandomPlay
{
    private const double LongestRound = 100;
    private const double LookTime = 0.7;

    private readonly Playtester tester;
    private readonly Fidget fidget;
    private readonly Hands hands;

    private RandomPlay(Playtester tester, int seed)
    {
        (this.tester, hands) = (tester, new Hands(tester.Host));
        fidget = new Fidget(tester.Host, seed) { Spares = WouldLeave };
    }

    private TestHost Host => tester.Host;

    /// <summary>A game that is over before the time is up is played again.</summary>
    public static PlayResult Play(GameRecipe game, int seed = 1)
    {
        for (var (left, run) = (Fidget.Duration, 0); ; run++)
        {
            using var tester = new Playtester(game, Style.Random);
            var play = new RandomPlay(tester, game.CurriculumId + 100_000 * seed + run);
            try
            {
                left -= play.Muddle(left);
                if (left > 0)
                    continue;
                play.Finish();
                return tester.Result;
            }
            catch (Exception failure)
            {
                throw new InvalidOperationException($"After {play.fidget.Trail}: {failure.Message}", failure);
            }
        }
    }

    private static bool WouldLeave(SceneObject thing) =>
        StopButtonController.Instance is { } sign && thing == sign.stopButton.Owner && sign.stopButton_Outside.Active;

    /// <summary>
    /// Right and wrong moves, in turn and out of it, are mixed in, so that the later rounds get their share.
    /// </summary>
    /// <returns>The seconds that it lasted.</returns>
    private double Muddle(double seconds)
    {
        while (Clock.RealTime < seconds && !tester.IsOver)
        {
            if (fidget.OneIn(6) && Moves(tester.TurnsOfRound) is [_, ..] moves)
                Make(fidget.Any(moves));
            else
                fidget.Act();
        }
        return Clock.RealTime;

        static Move[] Moves(IEnumerable<Turn> turns) =>
            [.. turns.SelectMany(turn => new[] { turn.Right, turn.Wrong }).OfType<Move>().Where(CanBeMade)];
    }

    private void Finish()
    {
        // The exit for an absent child would let a frozen game pass for one that was left.
        tester.KeepOpen();

        // A touch on nothing closes the gear's panels and ends keyboard play.
        Host.TapAt(Vector2.One);
        while (!tester.IsOver && FinishRound()) { }
        if (!tester.IsOver)
            Leave();
    }

    /// <summary>
    /// It is not known how far the round has come, so its turns are tried one after another, again and again.
    /// </summary>
    private bool FinishRound()
    {
        var (turns, deadline, lastMove) = (tester.TurnsOfRound, Clock.RealTime + LongestRound, 0.0);
        for (var next = 0; !tester.IsOver && tester.TurnsOfRound == turns; )
        {
            if (Clock.RealTime > deadline)
                return lastMove > deadline - LongestRound / 2 ? false : throw tester.Failure("froze");

            var open = Enumerable
                .Range(next, turns.Count)
                .FirstOrDefault(place => IsReady(turns[place % turns.Count]), -1);
            if (open >= 0)
            {
                Make(turns[open % turns.Count].Right);
                (next, lastMove) = (open + 1, Clock.RealTime);
            }
            Host.Run(LookTime);
        }
        return true;
    }

    private void Leave()
    {
        for (var presses = 0; presses < 2 && !tester.IsOver; presses++)
        {
            Host.Tap(StopButtonController.Instance!.stopButton);
            Host.Run(LookTime);
        }
        if (!tester.IsOver)
            throw tester.Failure("can be neither finished nor left");
    }

    private bool IsReady(Turn turn) => CanBeMade(turn.Right) && tester.IsOpen(turn);

    private static bool CanBeMade(Move move) => move.Thing.IsAlive() && move.Thing.IsActive;

    private void Make(Move move)
    {
        fidget.Note($"{move}");
        hands.Perform(move);
    }
}
