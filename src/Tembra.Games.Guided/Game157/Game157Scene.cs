/*
 * Plays three rounds in which ducks of five sizes are dragged from their lily pads to the one open
 * door of a house. The child fills places 0, 1 and 3; the ducks for places 2 and 4 go in by
 * themselves, before the last question and after the last answer. Build makes the ducks and doors,
 * hands them to the controller and calls Ask for each round, which wires options, speech and the
 * demonstrated turn. The controller must be on the stage before the rounds play, since their
 * GoHome signal is taken from stage.Game.
 */
using Tembra.Games.Sets.Ponds;

namespace Tembra.Games.Guided.Game157;

/// <summary>On the pond, the child brings the ducks home, from the biggest to the smallest.</summary>
public sealed class Game157Scene() : GuidedScene(157, Setting.Pond, new BigAndSmall(level: 1, Pictures.Duck))
{
    private const float Bank = -3.2f;

    private static readonly Vector2 Home = new(0, -1.1f);

    /// <summary>By door.</summary>
    private static readonly float[] Sizes = [1.95f, 1.65f, 1.38f, 1.15f, 0.95f];

    private static readonly Line InFront = new(
        "Look at the ducks on the lily pads.",
        "Mira los patos que están sobre las hojas."
    );

    protected override Line Story =>
        new("The ducks are going home, the biggest first.", "Los patos se van a casa, primero el más grande.");
    protected override int RoundCount => GP_Game_157_ChallengeController.LastChallenge;

    /// <summary>
    /// The right duck is the biggest one left in each round, so only questions that ask for the
    /// biggest fit.
    /// </summary>
    protected override bool Suits(Round round, int challenge) => round.Question.English.Contains("biggest");

    protected override Round Adapted(Round round, int challenge) =>
        challenge == GP_Game_157_ChallengeController.LastChallenge
            ? BigAndSmall.OfLastTwo(round, Pictures.Duck)
            : round;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.Rules.gameType = GameCategory.DragDrop;
        // Wrong ducks are needed again in later rounds, so neither a right answer nor a skip may
        // fade them.
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = stage.Effects.shouldAllOptionsFadeInSkip = false;
        stage.HowToPlay = new Line("Drag it to the open door.", "Arrástralo a la puerta abierta.");
        stage.Prop(DuckHouse.With(Sizes.Length), Home, order: -12);
        SceneObject[] line = [.. Sizes.Select((size, door) => stage.DuckAtHome(size, Home, door, Sizes.Length))];
        // No door opens for places 2 and 4, whose ducks are moved by the script.
        SceneObject[] gaps = [Gap(stage, 0), Gap(stage, 1), Gap(stage, 3)];
        var hand = new SceneObject("Hint", stage.Play) { Position = gaps[1].Position }.Animated(Motions.Bounce);
        stage.Prop(Controls.PointingHand, hand.Position, parent: hand, order: 40).AsFigure().Unseen();
        var (biggest, middle, third, small, smallest) = (
            Waiting(stage, Sizes[0], 3.7f),
            Waiting(stage, Sizes[1], -1.9f),
            Waiting(stage, Sizes[2], 1.5f),
            Waiting(stage, Sizes[3], -3.6f),
            Waiting(stage, Sizes[4], -0.1f)
        );
        var game = stage.Controller(
            new GP_Game_157_ChallengeController
            {
                duck1 = line[0],
                duck2 = line[1],
                duck4 = third,
                duck3 = line[3],
                Ducks = line,
                bouncingHand = hand,
            }
        );

        stage.Rounds[0].Correct.Before.Wait(1);
        Ask(stage, stage.Rounds[0], [biggest, smallest, middle, small, third], biggest, gaps[0], gaps);
        Ask(stage, stage.Rounds[1], [smallest, middle, small, third], middle, gaps[1], gaps);
        // The order counts: middle has index 1 here and in the round before, and the controller
        // removes the entry at that remembered index when the last challenge starts. Smallest
        // comes first, so that the demonstrated mistake uses a duck that is still there.
        Ask(stage, stage.Rounds[2], [smallest, middle, small], small, gaps[2], gaps);
        // Ask clears the speech of the prompt, so this has to come after it.
        stage.Every(round => round.Prompt.Speech).Say(stage.HowToPlay);
        // The door shuts, since a duck that looked out would still be bigger than the biggest that is left.
        foreach (var (round, guest) in stage.Rounds.Zip([line[0], line[1], line[3]]))
            round.Solved.After.Hide(guest).Sound(Sounds.Quack);

        stage.Rounds[0].Question.Before.Signal(game.FadeInAllGameOptions);
        stage
            .Rounds[2]
            .Question.Before.Signal(() => third.Picture().Alpha = 1, "bring the third duck back")
            .Sound(Sounds.Quack)
            .Move(third, PlaceOf(2), 1.6, hop: 0.5f)
            .Say(new("One more duck goes home!", "¡Otro pato se va a casa!"))
            .Hide(third);
        // The guests were hidden one by one after their rounds; here the whole line is shown again
        // once the last duck is in.
        stage
            .Rounds[2]
            .Solved.After.Signal(() => smallest.Picture().Alpha = 1, "bring the last duck back")
            .Sound(Sounds.Quack)
            .Move(smallest, PlaceOf(Sizes.Length - 1), 0.8, hop: 0.5f)
            .Wait(0.8)
            .Hide(smallest)
            .Signal(() => Array.ForEach(line, duck => duck.Active = true), "look out")
            .Sound(Sounds.Quack)
            .Wait(1.5);
    }

    private static Vector2 PlaceOf(int place) => Home + DuckHouse.Door(place, Sizes.Length);

    private static SceneObject Gap(Stage stage, int place) =>
        stage.DropZone(PlaceOf(place), DuckHouse.OpenDoor, DuckHouse.Entrance).Hidden();

    private static SceneObject Waiting(Stage stage, float size, float x)
    {
        stage.Prop(WoodlandArt.LilyPad, new Vector2(x, Bank + 0.1f), size: MathF.Max(1.5f, size), order: -4);
        // Placed half its size above the bank, a duck of any size has its feet on the same line:
        // size 1.95 gives a height of -2.225, size 0.95 gives -2.725.
        return stage.Prop(Pictures.Duck, new Vector2(x, Bank + size / 2), size).AsOption().Hidden();
    }

    private static void Ask(
        Stage stage,
        StagedRound round,
        SceneObject[] ducks,
        SceneObject right,
        SceneObject gap,
        SceneObject[] gaps
    )
    {
        foreach (var duck in ducks)
        {
            var option = round.Offer(
                duck,
                duck == right ? round.Lesson.Right[0] : round.Lesson.Wrong[0],
                duck == right
            );
            option.DropsOn([gap], gap, placed: null, option.Feedback);
            option.Data.shouldStayVisible = duck != right;
        }
        round.Turns.Add(new Turn(Move.Drag(right, gap), Move.Drag(ducks.First(duck => duck != right), gap)));
        // Only the door of this round is active, so a duck can't be dropped at another.
        round.Prepare(() =>
        {
            foreach (var other in gaps)
                other.Active = other == gap;
        });
        round.Question.Speech.Clear().Say(InFront + round.Lesson.Question);
        round.Prompt.Speech.Clear().Say(InFront + round.Lesson.Question + round.Lesson.Hint);
        // GoHome picks the duck by the current challenge and the door by the last option, so it
        // has to run while this round is still on.
        round.Solved.Before.Sound(Sounds.Quack).Signal(((GP_Game_157_ChallengeController)stage.Game).GoHome);
    }
}
