/*
 * Sets up a game in which things are tapped onto a wagon and handed in with a button. For each
 * round, SetOut lays out the things with their slots and scripts the expected turns, and Build
 * adds the feedback whose start times the controller chooses from. Haul drives the wagon off with
 * the round's group, and between rounds it comes back empty from the other side. For the ending,
 * BringAllBack loads it with the right things of all rounds before the last haul.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game597;

/// <summary>On the farm, the child loads the wagon with everything of one kind, and it rolls away.</summary>
public sealed class Game597Scene() : ChallengeScene(597, Setting.Farm.Without("hay"), new AllOfAKind(level: 4))
{
    private const int Things = 6;
    private const int RoundOfFour = 3;
    private const float ThingSize = 1.55f;
    private const float HaulTime = 1.4f;

    private static readonly Vector2 Bed = new(0.3f, 0.3f);
    /// <summary>
    /// Leaving subtracts this and returning starts from the sum: the wagon goes from x 0.3 to
    /// -15.7, jumps to 16.3 and rolls back to 0.3.
    /// </summary>
    private static readonly Vector2 Road = new(16, 0);

    private static readonly Sprite Wagon = Drawn.Sprite(
        "flat hay wagon",
        s =>
        {
            s.Bold(Box(-378, 0, 756, 80, 10), Paints.Timber.Light(0.4f), 4);
            s.Flat(Box(-370, 26, 740, 4) + Box(-370, 54, 740, 4), Paints.Timber.Light(0.15f));
            s.FlatWagon(0, 184, 515, deck: 79, Paints.Cherry, size: 1.5f);
        }
    );

    public override Sprite Icon => Pictures.Wagon;
    protected override Line Story => new("The wagon is empty!", "¡El carrito está vacío!");

    protected override Round Adapted(Round round, int challenge)
    {
        var found = round.Right.Select(choice => (Thing)choice.Value).ToList();
        // The first right thing alone decides the kind, so the others must belong to it too. This
        // runs for every challenge, not just the third, so each kind used needs a member beyond
        // those already found, or First throws.
        var another = Lessons
            .Mathematics.Kind.All.First(kind => kind.Members.Contains(found[0]))
            .Members.Except(found)
            .First();
        return challenge == RoundOfFour ? round with { Right = [.. round.Right, Choices.Of(another)] } : round;
    }

    protected override void Build(Stage stage)
    {
        // The right things have to stay in view, because Haul moves them away together with the
        // wagon.
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.Decoration(Greenery.LemonTree, new Vector2(-7.2f, -0.2f), size: 3.5f);
        var wagon = stage.Prop(Wagon, Bed, order: -8);
        stage.TakesAnswers(wagon);
        var button = SubmitButton.On(stage);
        var game = stage.Controller(
            new Game_597_Challenge_Controller
            {
                greenButton = button,
                tray = wagon,
                optionMoveSound = Sounds.Hop,
            }
        );
        stage.Keyboard = new Game_597_Keyboard_Accessiblity();
        stage.HowToPlay =
            new Line("Tap them to load the wagon.", "Toca tus respuestas para cargar el carrito.") + Patter.PressGreen;
        foreach (var round in stage.Rounds)
        {
            SetOut(stage, round, Move.Tap(button.Owner));
            // The controller's UnsolvedTime picks by the number of wrong things on the wagon: none
            // leads here, one to the failed prompt, and two or more to the section for several.
            var tooFew = round.Section("too few", _ => game.IncorrectAnswerFinished);
            tooFew.Speech.Say(Patter.MoreToFind);
            round.Data.challangeData.challangeAutoCompleteTime = tooFew.Start;
            round
                .FailedPrompt.Speech.Clear()
                .Say(new Line("That one does not belong.", "Esa no va aquí.") + round.Lesson.Reminder);
            var several = round.Section("several do not belong", _ => game.IncorrectAnswerFinished);
            several.Speech.Say(new Line("Some do not belong.", "Algunas no van aquí.") + round.Lesson.Reminder);
            round.Data.challangeData.challengeSpecialAnimTime = several.Start;
            // Haul ends with a wait of 1.5, longer than its drive of 1.4, so the wagon has left
            // before it jumps to the far side. The last round is left out, since its haul belongs
            // to the ending.
            if (round != stage.Rounds[^1])
                Haul(round.Solved.After, round, wagon)
                    .Signal(() => wagon.Position = Bed + Road, "come round again")
                    .Move(wagon, Bed, HaulTime)
                    .Wait(HaulTime / 2);
        }
        stage.Ending.Before.Fade(button.Owner, 0);
        // The load must be on the wagon before the ending's haul, which takes it along.
        BringAllBack(stage, wagon);
        Haul(stage.Ending.After, stage.Rounds[^1], wagon);
    }

    private static void SetOut(Stage stage, StagedRound round, Move handIn)
    {
        var (ground, slots) = (
            Layout.Row(-2.95f, width: 10.2f).Places(Things, 0),
            Layout.Row(Bed.Y, width: 9.35f, Bed.X).Places(Things, 0)
        );
        foreach (var (place, choice) in round.Mixed(Things).Index())
        {
            // Thing and slot share the same place in their rows, so no two things fly to one slot.
            // Wrong things get a slot as well, because they can be loaded until the button judges
            // them.
            var slot = stage.Prop(Props.Shadow().WithPivot(0.5f, 2.6f), slots[place], ThingSize, round.Group).Hidden();
            var thing = stage.Prop(
                Cards.Picture(choice.Picture, Hue.At(round.Number + place)),
                ground[place],
                ThingSize,
                round.Group
            );
            round.Offer(
                thing.Unseen().AsOption(new Game_597_Options_Interaction_Manager { targetPosition = slot }),
                choice,
                round.Lesson.Right.Contains(choice)
            );
        }
        // Each round needs at least one wrong option, or First throws.
        var wrong = Move.Tap(round.Options.First(option => !option.IsRight).Object);
        // One turn for each right thing, then one for the button: four right things make five
        // turns. A wrong tap is judged only at the button, so these turns carry the hand-in too.
        foreach (var right in round.Options.Where(option => option.IsRight))
            round.Turns.Add(new Turn(Move.Tap(right.Object), wrong) { HandIn = handIn });
        round.Turns.Add(new Turn(handIn));
    }

    /// <summary>At the end the wagon is full of all that was found, in two layers.</summary>
    private static void BringAllBack(Stage stage, SceneObject wagon)
    {
        const int InLayer = 8;
        const float Step = 1.15f;
        var found = stage.Rounds.SelectMany(round => round.Options).Where(option => option.IsRight);
        foreach (var (place, option) in found.Index())
        {
            // Centres eight columns on the wagon and starts a new layer after them. Place 10 gives
            // column 2 - 3.5 = -1.5 in layer 1, which puts it at x 0.3 - 1.5 * 1.15 = -1.425.
            var (column, layer) = (place % InLayer - (InLayer - 1) / 2f, place / InLayer);
            var at = Bed + new Vector2(column, layer) * Step - new Vector2(0, 0.24f);
            // As a child of the wagon, the thing rides along when the wagon moves.
            var thing = stage.Prop(option.Object.Picture().Sprite!, at, size: 1.1f, wagon).Hidden();
            stage.Ending.Before.Enters(thing);
        }
    }

    /// <summary>The wagon leaves to the left with a round's load.</summary>
    private static Steps Haul(Steps when, StagedRound round, SceneObject wagon) =>
        when.Sound(Sounds.Chug)
            .Move(wagon, Bed - Road, HaulTime)
            .Move(round.Group, -Road, HaulTime)
            .Wait(HaulTime + 0.1);
}
