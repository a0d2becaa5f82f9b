/*
 * Makes or withholds a choice in a story, plays on and checks that the later scene agrees with it.
 * The choice is read back from the timeline's time, the order of the recorded challenges, or which
 * figure is active. The tap has to come while the choosing turn is open, and the tests then wait
 * for the moment at which its effect shows. Cases without a tap check what the story falls back
 * on.
 */
using Tembra.Games.Challenge.Game600;
using Tembra.Games.Challenge.Game620;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

/// <summary>What a child chooses is no answer, and the story keeps to it.</summary>
public sealed class ChoiceTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_choice_in_a_story_selects_the_section_that_tells_on(int option)
    {
        using var tester = new Playtester("Game_438");
        tester.PlayToTurn(1);
        var (timeline, times) = (tester.Game.timeLineControllerInstance.playableDirector, tester.Game.Times);
        // The order matters, as the option's number is the index: option 0 leads to the first time
        // and option 1 to the second.
        double[] branches = [times.challengeSpecialAnimTime, times.challangeSkiptTime];

        tester.Tap(tester.Game.OptionObject(option));
        // Either branch ends the wait, so a story that takes the wrong one fails at the comparison
        // below and not by running out of time.
        tester.Host.RunUntil(() => branches.Any(start => Math.Abs(timeline.Time - start) < 1), within: 20);

        Assert.Equal(branches[option], timeline.Time, tolerance: 1);
    }

    [Fact]
    public void The_chosen_animals_are_fed_first_and_choosing_is_not_scored()
    {
        using var tester = new Playtester("Game_514");
        // Rounds 1 and 4 are the ones that choose. The animal is found by the name of its sprite,
        // so its place among the options does not matter.
        foreach (var (round, animal) in ((int, Thing)[])[(1, Pictures.Horse), (4, Pictures.Caterpillar)])
        {
            tester.PlayToTurn(round);
            tester.Tap(tester.Course.Answers.Single(option => option.Picture().Sprite!.Name == animal.Sprite.Name));
            tester.Host.RunUntil(() => tester.Game.ChallengeId != round, within: 30);
        }
        var record = tester.PlayToEnd().Record;

        // Numbers 1 and 4 are missing because choosing is not scored. The horse brings 3 before 2,
        // and the caterpillar brings 7 before 5 and 6.
        Assert.Equal([3, 2, 7, 5, 6], record.oppProgress.Select(challenge => challenge.ChallangeID));
        Assert.Equal(("100%", 5), (record.percentage, record.queAnsData.Count));
    }

    [Theory]
    [InlineData(Style.Perfect, Aliens.PinkGurl)]
    [InlineData(Style.Idle, Aliens.GreenBoii)]
    public void The_chosen_alien_flies_the_ship_or_else_the_green_one(Style style, Aliens pilot)
    {
        using var tester = new Playtester("Game_600", style);

        tester.PlayUntil(() => tester.Course.ChallengeId == 1);

        var aliens = ((Game_600_ChallengeController)tester.Game).aliens;
        // The enum's number is the index into aliens. Comparing the whole list of active ones also
        // catches a second pilot left in view.
        Assert.Equal([aliens[(int)pilot]], aliens.Where(alien => alien.IsActive));
    }

    [Fact]
    public void The_chosen_seed_is_the_flower_that_blooms_even_if_nobody_waters_it()
    {
        using var tester = new Playtester("Game_505");
        tester.PlayToTurn(1);
        tester.Tap(tester.Game.OptionObject(2));
        tester.PlayUntil(() => tester.Game.ChallengeId == 5 && tester.Game.challengeCompleted);

        var garden = tester.Host.Find("Garden");
        // A plant counts only while it is active, so a hidden one of the same name does not pass
        // for a bloom.
        bool Shows(Thing flower) => garden.Children.Any(plant => plant.Name == flower.Sprite.Name && plant.Active);
        tester.Host.RunUntil(() => Shows(Pictures.Rose), within: 30);
        Assert.False(Shows(Pictures.Sunflower));
    }

    [Theory]
    [InlineData("Blue alien", "Blue")]
    [InlineData("Green alien", "Green")]
    [InlineData(null, "Green")]
    public void The_first_saucer_flies_on_with_the_chosen_pilot(string? tapped, string pilot)
    {
        using var tester = new Playtester("Game_620", Style.Idle);
        tester.Host.Run(2);
        // With null nobody taps, and the Green pilot is expected, just as if Green had been
        // chosen.
        if (tapped is not null)
            tester.Tap(World.FindByName(tapped)!);

        tester.PlayUntil(() => tester.Game.ChallengeId == 1);

        var cabin = ((ChallengeController_Game620)tester.Game).alienList[0].Child(ChallengeController_Game620.Cabin)!;
        string[] pilots = ["Green", "Pink", "Blue"];
        Assert.Equal([pilot], pilots.Where(colour => cabin.Child(colour)!.Active));
    }
}
