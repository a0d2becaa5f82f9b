using Tembra.Games.Challenge.Game420;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

public sealed class HelpingHandTests
{
    private const string HowToCarry = "Keep your finger on it, and carry it over.";
    private const string HowToTap = "Just touch it, and let go.";

    /// <param name="way">How far the hand pulls the thing up, in units. With 0 it only taps.</param>
    [Theory]
    [InlineData("GP_Game_016", 0, HowToCarry, "Find the star.")]
    [InlineData("Game_336", 1, HowToCarry, "What number goes in each empty place?")]
    [InlineData("GP_Game_393", 0, HowToCarry, "Drag that pizza into the oven.")]
    [InlineData("Game_619", 2, HowToTap, "Find the number eleven.")]
    public void A_hand_that_does_the_wrong_thing_is_told_how_and_then_asked_again(
        string scene,
        float way,
        string how,
        string question
    )
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(1);
        // Who pulls the right one has chosen it.
        var thing = (how == HowToTap ? turn.Wrong! : turn.Right).Thing;
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));

        for (var tries = 0; !heard.Contains(how) && tries < 20; tries++)
            tester.Drag(thing, thing.Position + way * Vector2.UnitY);
        tester.HearOut();

        Assert.Equal([how, question], heard.SkipWhile(words => words != how).Take(2));
        Assert.DoesNotContain(":0", tester.Answers);
    }

    /// <param name="round">Whoever has carried before may have forgotten it.</param>
    [Theory]
    [InlineData("Game_498", 1)]
    [InlineData("GP_Game_247", 2)]
    public void Who_taps_what_is_to_be_carried_and_then_waits_is_told_how(string scene, int round)
    {
        using var tester = new Playtester(scene);
        var thing = tester.PlayToTurn(round).Right.Thing;
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));

        tester.Tap(thing);
        tester.Host.RunUntil(() => heard.Count > 0, within: 12);
        Assert.Equal([HowToCarry], heard);
    }

    [Fact]
    public void Who_taps_it_early_in_the_question_and_then_waits_is_told_how_as_well()
    {
        using var tester = new Playtester("GP_Game_098");
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(1.5);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));

        tester.Touch(World.Find<AnswerKey>()!.Rounds[1][0].Right.Thing);
        tester.Host.RunUntil(() => heard.Contains(HowToCarry), within: 15);
    }

    [Theory]
    [InlineData(true, "1")]
    [InlineData(false, "")]
    public void Who_taps_it_still_though_she_was_told_how_to_carry_it_has_chosen_it(bool isRight, string results)
    {
        using var tester = new Playtester("Game_190");
        var turn = tester.PlayToTurn(1);
        for (var tap = 0; tap < 2; tap++)
        {
            tester.Touch((isRight ? turn.Right : turn.Wrong!).Thing);
            tester.Host.Run(13);
        }
        Assert.Equal(results, tester.Results);
    }

    /// <summary>She has been told how to carry, or has done so before.</summary>
    [Theory]
    [InlineData("Game_190", 0, 1)]
    [InlineData("Game_191", 1, 2)]
    public void Who_touches_the_right_things_once_and_then_waits_has_chosen_them(string scene, int carried, int touched)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        var moves = World.Find<AnswerKey>()!.Rounds[0].ConvertAll(turn => turn.Right);
        moves[..carried].ForEach(tester.Perform);
        tester.Host.Run(2);
        foreach (var move in moves[carried..(carried + touched)])
        {
            tester.Touch(move.Thing);
            tester.Host.Run(1);
        }
        tester.Host.RunUntil(() => tester.Results == new string('1', carried + touched), within: 30);
    }

    /// <summary>She has counted each of them once.</summary>
    [Fact]
    public void Who_taps_the_same_things_on_and_on_is_told_to_carry_them()
    {
        using var tester = new Playtester("Game_420");
        tester.PlayToTurn(Game_420_ChallengeController.Pictures);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        for (var tap = 0; tap < 6; tap++)
        {
            // All three would be an answer.
            tester.Touch(tester.Options(right: true)[tap % 2]);
            tester.Host.Run(2);
        }
        Assert.Equal([HowToCarry], heard.Take(1));
    }

    [Fact]
    public void Who_hangs_up_a_sock_while_she_is_told_how_is_led_on()
    {
        using var tester = Playing.Patient("Game_090");
        var sock = tester.PlayToTurn(1).Right;
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        tester.Touch(sock.Thing);
        tester.Host.RunUntil(() => heard.Contains(HowToCarry), within: 15);
        tester.Make(sock);
        tester.Host.RunUntil(() => heard[^1] != HowToCarry && tester.Course.AwaitsAnswer, within: 15);
    }

    /// <summary>"Last, press the green button", which is still dim.</summary>
    [Theory]
    [InlineData("Game_336", 1)]
    [InlineData("GP_Game_111", 2)]
    public void Who_taps_all_parts_and_then_the_button_is_told_to_carry_them(string scene, int round)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        for (var tries = 0; !heard.Contains(HowToCarry) && tries < 3; tries++)
        {
            foreach (var turn in World.Find<AnswerKey>()!.Rounds[round - 1])
            {
                tester.Touch(turn.Right.Thing);
                tester.Host.Run(0.8);
            }
            tester.Host.Run(14);
        }
        Assert.Contains(HowToCarry, heard);
    }

    [Fact]
    public void The_hand_that_shows_how_to_carry_leaves_with_the_round()
    {
        using var tester = new Playtester("GP_Game_016");
        var thing = tester.PlayToTurn(1).Right.Thing;
        for (var tries = 0; World.Find<DemoHand>() is null && tries < 20; tries++)
            tester.Tap(thing);
        Assert.NotNull(World.Find<DemoHand>());

        tester.Game.SkipAfter3WrongAns();
        tester.Host.Step();

        Assert.Null(World.Find<DemoHand>());
    }

    /// <summary>The eggs lie in their places and only the button is missing, though nobody has said a word.</summary>
    [Fact]
    public void A_child_who_has_carried_well_is_not_told_how()
    {
        using var tester = new Playtester("Game_336");
        tester.PlayToTurn(1);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));

        foreach (var turn in World.Find<AnswerKey>()!.Rounds[0].Take(2))
            tester.Answer(turn.Right);
        tester.Host.RunUntil(() => heard.Count > 0, within: 30);

        Assert.DoesNotContain(HowToCarry, heard);
    }

    /// <summary>She lets go of both numbers on the wheels of their cars.</summary>
    [Fact]
    public void Who_has_only_just_missed_the_places_is_not_told_to_carry()
    {
        using var tester = new Playtester("Game_020");
        tester.PlayToTurn(1);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));

        foreach (var (number, car) in new[] { (736, 848), (928, 1056) })
            tester.Host.Drag(new Vector2(number, 640), new(car, 500));
        tester.Host.RunUntil(() => heard.Count > 0, within: 12);
        Assert.DoesNotContain(HowToCarry, heard);
    }

    /// <summary>There nothing reminds a child who is idle, but this one waits for an answer.</summary>
    [Fact]
    public void Who_has_touched_the_scenery_of_a_drive_is_asked_again()
    {
        using var tester = new Playtester("Game_286");
        tester.PlayToTurn(2);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        tester.Host.TapAt(new Vector2(1000, 250));
        tester.Host.RunUntil(() => heard.Count > 0, within: 7);
    }

    /// <summary>She shows which basket it is, and that is right. A child who can carry only counts there.</summary>
    [Fact]
    public void A_child_who_taps_the_place_is_told_to_carry_until_she_has_done_so()
    {
        using var tester = new Playtester("GP_Game_247");
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));

        Assert.Contains(HowToCarry, HeardAfterTaps(round: 1));
        Assert.DoesNotContain(HowToCarry, HeardAfterTaps(round: 2));

        List<string> HeardAfterTaps(int round)
        {
            var basket = tester.PlayToTurn(round).Right.Onto!;
            heard.Clear();
            for (var tap = 0; tap < 4; tap++)
            {
                tester.Touch(basket);
                tester.Host.Run(4);
            }
            return heard;
        }
    }

    [Fact]
    public void A_child_who_has_forgotten_how_to_carry_is_shown_again()
    {
        using var tester = new Playtester("Game_612");
        var lemon = tester.PlayToTurn(2).Right.Thing;
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        for (var tries = 0; !heard.Contains(HowToCarry) && tries < 20; tries++)
            tester.Drag(lemon, lemon.Position);

        Assert.Equal([HowToCarry], heard);
    }

    /// <param name="x">On a place that takes things, or on what is only looked at.</param>
    [Theory]
    [InlineData("Game_555", -3.4f, -1.85f)]
    [InlineData("GP_Game_594", 0, 2.5f)]
    public void Nobody_talks_into_the_counting_of_a_finger(string scene, float x, float y)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        for (var thing = 0; thing < 15; thing++)
        {
            // Who points at one and the same spot waits for an answer.
            tester.Host.TapAt(Camera.WorldToStage(new(x + 0.5f * (thing % 2), y)));
            tester.Host.Run(1.2);
        }

        Assert.Equal((0, 2), (heard.Count, tester.Game.ChallengeId));
    }

    /// <summary>Ten mangoes, and once more. Who goes on even then is asked again.</summary>
    [Fact]
    public void Nobody_talks_into_the_counting_of_a_slow_finger()
    {
        using var tester = new Playtester("GP_Game_375");
        tester.PlayToTurn(2);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        Count();
        Count();
        Assert.Empty(heard);
        Count();
        Assert.NotEmpty(heard);

        void Count()
        {
            foreach (var y in (float[])[295, 375])
            foreach (var x in (float[])[408, 524, 640, 756, 870])
            {
                tester.Host.TapAt(new(x, y));
                tester.Host.Run(3);
            }
        }
    }
}
