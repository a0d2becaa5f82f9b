/*
 * Lets the right animals of each round hop onto a raft, which sails off with them at the end.
 * Build sets up the controller, the options and the raft, then adds boarding steps to what follows
 * a solved round. The first round can also be solved by a demonstration, which ShowsWhatIsMissing
 * chains from sections, one after each right animal. Its last section is joined with the usual
 * correct one, so that Board serves both ways. Passengers are children of the raft, so moving the
 * raft moves them too.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.AnimalSizes;

namespace Tembra.Games.Challenge.Game252;

/// <summary>At the lagoon, animals that are alike board a raft two by two.</summary>
/// <remarks>Gulls have wings and a beak as well.</remarks>
public sealed class Game252Scene()
    : ChallengeScene(252, Setting.Lagoon.WithoutLookalikes([Pictures.Bird]), new AnimalsAlike(level: 1))
{
    private const double HopTime = 0.8;
    private const float Seat = 1;
    private const float PassengerSize = 1.4f;
    private static readonly Vector2 Deck = new(0, 0.4f);

    private static readonly Sprite Raft = Drawn.Sprite(
        "log raft",
        s =>
        {
            var log = new Ink(Palette.Wood);
            s.Flat(Forms.Oval(0, 36, 360, 12), Ink.White.Alpha(0.7f));
            s.Bold(Forms.Box(-6, -250, 12, 254, 4), log.Dark(0.25f), 2);
            s.Bold(Forms.Curve("M12-246Q170-196 196-96H12Z"), Ink.White, 4);
            s.Bold(Forms.Curve("M-12-232Q-120-180-146-96H-12Z"), new Ink(Palette.Red), 4);
            s.Bold(Forms.Box(-338, -2, 676, 34, 17), log, 4);
            s.Line("M-310 10H-200M-150 20H-30M30 9H140M180 20H305", log.Dark(0.3f), 3);
            foreach (var x in (float[])[-240, -80, 80, 240])
                s.Bold(Forms.Box(x - 9, -5, 18, 40, 6), new Ink(Palette.Paper), 3);
        }
    );

    public override Sprite Icon => Pictures.Boat;

    protected override Line Story =>
        new("The animals get on the raft two by two!", "¡Los animales suben a la balsa de dos en dos!");

    protected override Round Adapted(Round round, int challenge) => round.WithSizes();

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_252_ChallengeConOverrideScript());
        // The controller's idle prompt jumps to the skip time only while this is set, and only in
        // challenge 1; otherwise it plays the base prompt.
        stage.Rules.isFirstOppTutorial = true;
        stage.Options(
            new()
            {
                Count = 5,
                IsBare = true,
                Layout = Layout.Ground(y: -2.7f, width: 10.6f),
                Motion = Motions.Breathe,
            }
        );
        var raft = stage.Prop(Mounting.Resized(Raft, 1.2f), Deck, order: -8);
        // Each right animal carries the time, because they can be tapped in any order and the
        // controller reads it from the one that completes the round. It does so from challenge 2
        // on.
        foreach (var round in stage.Rounds)
        foreach (var animal in round.Options.Where(option => option.IsRight))
            animal.Data.overrideAutoCompleteTimeOnTimeline = round.Correct.Start;

        var shown = ShowsWhatIsMissing(stage.Rounds[0], game);
        foreach (var round in stage.Rounds)
        {
            var solved = round.Number == 1 ? new Outcome(round.Correct, shown) : round.Solved;
            foreach (var (index, animal) in round.Options.Where(option => option.IsRight).Index())
                Board(stage, solved.After, animal, raft, seat: 2 * round.Index + index);
        }
        // Added after the loop, so that these steps come behind the boarding of round 1: the
        // animals hop first, then the answers are cleared.
        shown.After.Signal(game.ClearAnswer).Wait(ChallengeController.AnswerOutTime);
        stage.Ending.After.Sound(Sounds.ShipHorn).Move(raft, Deck + new Vector2(14, 0), 2.5).Wait(2);
    }

    /// <summary>For a child who waits, the hand finds the animals that are left to find.</summary>
    private static Section ShowsWhatIsMissing(StagedRound round, Game_252_ChallengeConOverrideScript game)
    {
        var showing = round.Skip;
        showing.Before.Signal(game.SetVariablesBeforeAnswerCheck).Say(Patter.WatchMe);
        showing.Speech.Clear();
        foreach (var animal in round.Options.Where(option => option.IsRight))
        {
            var next = round.Section($"after showing the {animal.Choice.Value}");
            // The condition is checked during play: an animal that the child has already marked is
            // passed over, and the hand taps just those still missing.
            showing
                .After.GoTo(next, when: () => animal.Mark.Active)
                .Demonstrate(Move.Tap(animal.Object))
                .Show(animal.Mark)
                .Sound(Sounds.Right);
            showing = showing.Then(next);
        }
        showing.Speech.Say(round.Lesson.Explanation + Patter.YourTurn);
        showing.End = game.SkipAnimFinished;
        return showing;
    }

    private static void Board(Stage stage, Steps steps, StagedOption animal, SceneObject raft, int seat)
    {
        // Squaring widens the differences in size between animals: a factor of 0.5 gives 1.4 ×
        // 0.25 = 0.35, not 0.7.
        var size = PassengerSize * MathF.Pow(AnimalSize.OfAnswer(animal.Choice.Value), 2);
        // Two seats per round, centred on the deck: with 5 rounds, seats 0 to 9 lie at x from -4.5
        // to 4.5.
        var place = Deck + new Vector2(Seat * (seat - stage.Rounds.Count + 0.5f), 0);
        var passenger = stage.Prop(animal.Choice.Picture.OnItsFeet(), animal.Home, size, raft, order: -7).Hidden();
        // The wait is half the hop, so the second animal sets off 0.4 seconds after the first,
        // while that one is still in the air.
        steps
            .Hide(animal.Object.Parent!)
            .Show(passenger)
            .Sound(Sounds.Hop)
            .Move(passenger, place, HopTime, hop: 1.5f)
            .Wait(HopTime / 2);
    }
}
