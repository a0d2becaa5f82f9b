using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules.OwnWay;

/// <summary>A tune may be begun early, anew and with a slip, and an order likewise.</summary>
public sealed class TuneTests
{
    /// <summary>Also after a mistake, when it is to be played, or counted, from its start.</summary>
    [Theory]
    [InlineData("Game_391", 2, 3, 1, 0, 2)]
    [InlineData("Game_400", 2, 1, 0, 1)]
    [InlineData("Game_430", 3, 0, 1, 2)]
    public void An_order_may_be_begun_over_the_last_words_before_it(string scene, int mistake, params int[] order)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        tester.Tap(tester.Game.OptionObject(mistake));
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
        Assert.False(tester.Course.AwaitsAnswer);
        Play(tester, order);
        Assert.Equal("0" + new string('1', order.Length), tester.Results);
    }

    /// <param name="time">In seconds after the round has begun.</param>
    [Theory]
    [InlineData("Game_400", 3.7)]
    [InlineData("Game_400", 1.5)]
    [InlineData("Game_430", 6.2)]
    public void A_tune_may_be_begun_while_it_is_still_shown(string scene, double time)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(3);
        tester.PlayUntil(() => tester.Course.ChallengeId == 4);
        tester.Host.Run(time);
        foreach (var turn in World.Find<AnswerKey>()!.Rounds[3])
        {
            tester.Host.TapAt(Camera.WorldToStage(turn.Right.Grip));
            tester.Host.Run(0.5);
        }
        Assert.True(tester.Game.challengeCompleted);
    }

    /// <summary>She tries the instruments, and the tune is in what she plays, but for a slip.</summary>
    [Fact]
    public void Who_tries_the_instruments_while_a_tune_is_shown_has_not_played_it()
    {
        using var tester = new Playtester("Game_400");
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(0.5);
        Play(tester, 2, 2, 0, 1);
        Assert.False(tester.Game.challengeCompleted);
    }

    /// <summary>This one begins with two equal notes, and a third may only be the first again.</summary>
    [Theory]
    [InlineData(2, "1111")]
    [InlineData(0.5, "111")]
    public void After_a_rest_a_tune_may_be_begun_anew(double rest, string results)
    {
        using var tester = new Playtester("Game_430");
        tester.PlayToTurn(4);
        var earlier = tester.Results;
        Play(tester, 0, 1);
        tester.Host.Run(rest);
        Play(tester, 0, 1);
        Assert.Equal(earlier + results, tester.Results);
    }

    [Fact]
    public void Who_notices_a_wrong_note_and_begins_the_tune_anew_has_made_no_mistake()
    {
        using var tester = new Playtester("Game_430");
        tester.PlayToTurn(1);
        Play(tester, 0, 2);
        Play(tester, 0, 1, 2);
        Assert.Equal("1111", tester.Results);
    }

    /// <summary>Drum, bell, drum. Who gets muddled begins anew.</summary>
    [Theory]
    [InlineData(true, 1, 2, 0, 1)]
    [InlineData(false, 1, 2, 0, 2, 1)]
    public void Who_plays_on_after_a_single_wrong_note_has_played_the_tune(bool isPlayed, params int[] notes)
    {
        using var tester = new Playtester("Game_400");
        tester.PlayToTurn(1);
        Play(tester, notes);
        Assert.Equal(isPlayed, tester.Game.challengeCompleted);
    }

    /// <summary>
    /// There is a slip in the middle of it, or two notes before it, or each key is struck twice. Who pauses has played another
    /// one.
    /// </summary>
    [Theory]
    [InlineData("111", 1, 0, 1, 3, 2)]
    [InlineData("1111", 4, 0, 1, 0, 0, 2, 3)]
    [InlineData("11111", 5, 0, 0, 1, 1, 2, 2, 3, 3, 4, 4)]
    [InlineData("10", 2, 2, 1, 0)]
    public void Only_what_she_has_played_last_need_be_the_tune(string results, int round, params int[] notes)
    {
        using var tester = new Playtester("Game_430");
        tester.PlayToTurn(round);
        var before = tester.Results;
        foreach (var note in notes)
        {
            tester.Touch(tester.Game.OptionObject(note));
            tester.Host.Run(0.5);
        }
        tester.Host.Run(2);
        Assert.Equal(before + results, tester.Results);
    }

    /// <summary>From a bar to the next but one, she cannot but touch the one between them.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void A_finger_that_slides_over_the_bars_plays_each_of_them(int round)
    {
        using var tester = new Playtester("Game_430");
        tester.PlayToTurn(round);
        var before = tester.Results;
        var tune = World.Find<AnswerKey>()!.Rounds[round - 1].ConvertAll(turn => Camera.WorldToStage(turn.Right.Grip));
        tester.Host.Drag([.. tune]);
        Assert.Equal(before + new string('1', tune.Count), tester.Results);
    }

    /// <summary>She reads the sign with a finger, and plays each note after touching it there.</summary>
    [Theory]
    [InlineData("Game_400", 1, 1.7f, 1.6f, 1, 0, 1)]
    [InlineData("Game_430", 4, 2.85f, 1.4f, 0, 1, 2, 3)]
    public void Who_touches_a_tune_where_it_is_written_has_not_played_a_note(
        string scene,
        int round,
        float height,
        float step,
        params int[] tune
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var before = tester.Results;
        foreach (var (beat, player) in tune.Index())
        {
            tester.Host.TapAt(Camera.WorldToStage(new Vector2(step * (beat - (tune.Length - 1) / 2f), height)));
            tester.Host.Run(0.7);
            Play(tester, player);
        }
        Assert.Equal(before + new string('1', tune.Length), tester.Results);
    }

    private static void Play(Playtester tester, params int[] order)
    {
        foreach (var option in order)
        {
            tester.Host.TapAt(Camera.WorldToStage(tester.Game.OptionObject(option).Position));
            tester.Host.Run(0.5);
        }
    }
}
