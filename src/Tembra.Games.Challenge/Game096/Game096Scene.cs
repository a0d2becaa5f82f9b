/*
 * Asks how many zebras will be in the pond after more join, with a practice drag before the first
 * question. Suits and Adapted choose and word the sums, and Build stages the paddock and hands
 * zebras, counts and section times to Game_096_ZebraManager. Control passes back and forth: a
 * section's End calls the manager, which pauses or jumps to another section's start. The sections
 * must therefore exist before the manager is made, while their End callbacks can only be set
 * afterwards.
 */
using Tembra.Games.Sets.Ponds;
using Tembra.Games.Sets.Zebras;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game096;

/// <summary>
/// On the savanna, the child works out how many zebras will be in the pond, and may lead them in to see.
/// </summary>
public sealed class Game096Scene() : ChallengeScene(96, Setting.Savanna, new Adding(level: 2, Pictures.Zebra))
{
    /// <summary>
    /// Both the number of zebras on the bank and the limit for Suits: no sum may ask for more to
    /// join than stand there, and the water must hold them all on top of those already in.
    /// </summary>
    private const int Herd = 3;

    public override Sprite Icon => Pictures.Zebra;

    protected override Line Story =>
        new("It is a hot day, and the zebras want to swim!", "¡Hace calor y las cebras quieren bañarse!");

    /// <summary>The sums rise by one, and the pond always has room for the whole herd.</summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Quantities is [var wading, var joining]
        && wading.Count + joining.Count == challenge + 2
        && joining.Count <= Herd
        && wading.Count + Herd <= Paddock.Water.Count;

    protected override Round Adapted(Round round, int challenge)
    {
        // The first quantity is already in the water and the second is still to join; the
        // manager's counts are read in the same order.
        var (wading, joining) = (round.Quantities[0].Count, round.Quantities[1].Count);
        var swimmers = Counted(wading, Pictures.Zebra);
        // One zebra needs its own sentence because the verb changes in both languages.
        var others = joining switch
        {
            1 => new Line("One more wants to swim.", "Una más quiere nadar."),
            _ => Says($"{English(joining)} more want to swim.", $"{Spanish(joining)} más quieren nadar."),
        };
        return round with
        {
            Question =
                Says($"{swimmers.English} {Is(wading)} in the pond.", $"Hay {swimmers.Spanish} en el estanque.")
                + others
                + new Line("How many will be in the pond then?", "¿Cuántas habrá entonces en el estanque?"),
            Hint = Paddock.LeadMore(joining),
            Reminder = Paddock.LeadMore(joining),
        };
    }

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        // The numbers come only once the question has been asked.
        stage.HowToPlay = Line.Empty;
        var paddock = new Paddock(stage);
        var bank = paddock.Standing(Herd, () => new Game_096_ZebraDragDrop());
        var pond = paddock.Swimmers(() => new Game_096_ZebraDragDrop { isInPOND = true });
        // Lowers the last two swimmers a little. The range needs at least two of them, or it
        // throws.
        foreach (var farthest in pond[^2..])
            farthest.Position -= Vector2.UnitY * 0.3f;
        stage.NumberClouds();
        stage.Reunites(round => round.Answer.Resting(Posture.Floats), level: 1.8f, step: 2, size: 1.9f);
        // The practice loops through the first section until a zebra is in the pond, and leaves
        // through the second.
        var (again, done) = (stage.Script.Section("practice again"), stage.Script.Section("practice done"));
        // One counting section per round, made here because the manager needs their start times.
        var counting = stage.Each(round => round.Section("all in"));
        var game = stage.Controller(
            new Game_096_ZebraManager
            {
                zebraStanding = bank,
                zebraInWater = pond,
                startingZebraStanding = stage.Each(round => round.Lesson.Quantities[1].Count),
                startingZebraCount = stage.Each(round => round.Lesson.Quantities[0].Count),
                zebraCount = stage.Each(round => round.Lesson.Quantities[1].Count),
                beforeDragPropmtTimings = stage.Each(round => round.Prompt.Start),
                afterDragContinueTimings = [.. counting.Select(section => section.Start)],
                option1 = stage.Rounds[0].Options[0].Object,
                option2 = stage.Rounds[0].Options[1].Object,
                tutorialHand = DemoHand.Repeating(
                    Move.Drag(new SceneObject("Start of the hand") { Position = bank[0].Position }, paddock.Pond)
                ),
                tutorialPrompt = again.Start,
                tutorialCompletedTiming = done.Start,
            }
        );

        // The zebras are seen during the introduction but cannot be picked up until
        // PauseForTutorial turns their colliders on.
        foreach (var zebra in bank)
            (zebra.Active, zebra.Require<Collider>().Enabled) = (true, false);
        Steps.Together([stage.Intro.After, again.Speech]).Say(PondStaging.LeadIn(1));
        // The introduction and the repeated prompt end in the same pause, which starts the wait
        // anew, so the prompt returns for as long as no zebra is led in.
        stage.Intro.End = again.End = game.PauseForTutorial;
        // Holds the practice drag back until the manager allows dragging.
        stage.Key.Intro.Add(new Turn(Move.Drag(bank[0], paddock.Pond)) { When = () => game.canDragZebra });
        done.Speech.Say(new("Splash! That is how it is done.", "¡Al agua! Así se hace."));
        done.End = game.IntroFinished;

        var howMany = new Line("How many zebras are in the pond now?", "¿Cuántas cebras hay ahora en el estanque?");
        // Pairs by position, and both lists have one entry per round in the same order.
        foreach (var (round, section) in stage.Rounds.Zip(counting))
        {
            round.PromptsForOthers(game);
            // While the manager reports itself short, the prompt is the count of the zebras now in
            // the pond instead of the round's own.
            round.PromptsInstead(howMany, when: () => game.IsShort(0));
            section.Speech.Say(howMany);
            section.End = game.PauseAfterCorrectSorting;
            round.LeadsThenAnswers(game, paddock.Pond);
        }
    }
}
