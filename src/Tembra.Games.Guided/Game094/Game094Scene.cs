/*
 * Builds the strawberry scene: a planter with eight berries, a basket with eight hidden slots, and
 * a green button. The same berries serve in all rounds, and each is a right answer, because the
 * controller judges the number in the basket and not the berry. Round 1 is a demonstration that
 * fills the basket by signals, rounds 2 and 3 show a helping hand, and from round 4 on the child
 * decides when to stop. Speech sections made here give the controller the times for its feedback
 * and button prompts, so they exist before it does. The loop over the rounds then adds the drops,
 * the demonstration and the expected turns.
 */
using Tembra.Games.Sets.Baskets;
using Tembra.Games.Sets.Strawberries;

namespace Tembra.Games.Guided.Game094;

/// <summary>
/// In the field, the child picks just as many strawberries as are asked for, while Wrenli waves from afar.
/// </summary>
public sealed class Game094Scene()
    : GuidedScene(94, Setting.Field.Without("sunflowers"), new CountOutToNumeral(level: 2, Pictures.Strawberry))
{
    private const int Berries = 8;
    private const float BerrySize = 1.15f;
    private const int ScoreOfTheHelpedRounds = 60;

    private static readonly Vector2 BasketPlace = new(2.4f, -1.9f);
    private static readonly Vector2 PlanterPlace = new(-3.1f, -1.4f);
    private static readonly Line PickThem = new("Drag them into the basket.", "Arrástralas a la canasta.");

    public override Sprite Icon => Pictures.Strawberry;

    protected override Line Story => new("The strawberries are ripe!", "¡Las fresas ya están maduras!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        (stage.Rules.gameType, stage.Rules.isFirstOppTutorial, stage.HowToPlay) = (
            GameCategory.DragDrop,
            false,
            Line.Empty
        );
        var clouds = stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = Bounds.Around(new Vector2(0, 2.7f), new Vector2(4.2f, 3)),
                Motion = Motions.Bob,
            }
        );
        stage.Ending.Before.Fade(clouds[^1][0].Owner, 0);
        stage.Exhibits(CountedOut.Clouds(stage), new Vector2(0, 3.1f), step: 1.8f);
        var basket = stage.DropZone(BasketPlace, stage.Furniture.Basket(440, 270), size: 5.8f);
        stage.Prop(StrawberryPlanter.Of(shelves: 3, ground: 192), PlanterPlace, order: -7);
        var bed = Layout.Grid(3, Bounds.Around(PlanterPlace, new Vector2(4.05f, 3.96f))).Places(Berries, 0);
        // ToArray creates the berries once. Left lazy, the query would make new props each time it
        // was read, and the hands, drops and turns would refer to different berries.
        var berries = bed.Select(at =>
                stage.Prop(Pictures.Strawberry, at, BerrySize).AsOption(new GP_Game_094_InteractionManager())
            )
            .ToArray();
        // There are as many slots as berries, so PutInBasket finds an empty one even when a child
        // drags in all eight.
        var places = Layout.Grid(4, Bounds.Around(BasketPlace, new Vector2(4.9f, 2.7f))).Places(Berries, 0);
        var button = SubmitButton.On(stage);
        // Each round gets two corrections, one for too few and one for too many. Their start times
        // become incorrectAns1Time and incorrectAns2Time.
        var (tooFew, tooMany) = (
            stage.Each(round => round.Correction(new("That is not enough.", "Todavía faltan."))),
            stage.Each(round =>
                round.Correction(new("That is too many. Take some out.", "Son demasiadas. Saca algunas."))
            )
        );
        // Slots and shadows both come from places in the same order, since the controller pairs
        // them by index. The counting clips start at one, so the number already held is the index
        // of the next number to say.
        var game = stage.Controller(
            new GP_Game_094_ChallengeController
            {
                greenButton = button,
                sparkle = Fx.Sparkle.At(BasketPlace),
                noOfObjectsToDrag = stage.Each(round => round.Lesson.Quantities[0].Count),
                oppCorrectTime = stage.Each(round => round.Correct.Start),
                incorrectAns1Time = [.. tooFew.Select(section => section.Start)],
                incorrectAns2Time = [.. tooMany.Select(section => section.Start)],
                opp2_buttonPrompt = ButtonPrompt(stage.Rounds[1]),
                opp3_buttonPrompt = ButtonPrompt(stage.Rounds[2]),
                Opp2_tutHandObj = DemoHand.Repeating(Move.Drag(berries[0], basket)),
                Opp3_tutHandObj = DemoHand.Repeating(Move.Drag(berries[1], basket)),
                basketObjetTargets = [.. places.Select(at => Slot(stage, at))],
                basketObjectLines =
                [
                    .. places.Select(at =>
                        stage.Prop(Props.Shadow(), at - Vector2.UnitY * 0.55f, size: 1, order: -3).Hidden()
                    ),
                ],
                counterAudioClips =
                [
                    .. Enumerable.Range(1, Berries).Select(number => stage.Clip(Patter.Count(number))),
                ],
                bgHostController = Waver(stage),
            }
        );
        stage.Keyboard = new BasketKeyboard(game);
        stage.Key.ScoreWithMistakes = ScoreOfTheHelpedRounds;
        stage.Rules.tutorialHandObject = DemoHand.Repeating(Move.Tap(button.Owner));
        stage.Ending.Before.Fade(button.Owner, 0);
        // Round 1 is left out because there the berries are moved for the child.
        foreach (var round in stage.Rounds.Skip(1))
            round.Question.After.Say(PickThem);
        // The hands appear once the question has been asked, and the controller hides them as soon
        // as a berry is picked up or the challenge is lost.
        stage.Rounds[1].Question.After.Show(game.Opp2_tutHandObj);
        stage.Rounds[2].Question.After.Show(game.Opp3_tutHandObj);
        // Index 4 - 1 = 3 is the fourth round, the first in which the child must decide alone when
        // to press, so the button is explained here. The scene needs at least four rounds.
        stage.Rounds[GP_Game_094_ChallengeController.FirstFreeChallenge - 1].Question.After.Say(Patter.PressGreen);

        foreach (var round in stage.Rounds)
        {
            // The berries are offered in array order, and PutInBasket takes a berry's index in
            // that array as its option number.
            foreach (var berry in berries)
                round
                    .Offer(berry, round.Lesson.Right[0], isRight: true)
                    .DropsOn([basket], basket, placed: null, round.Prompt);
            var isFree = round.Number >= GP_Game_094_ChallengeController.FirstFreeChallenge;
            // Takes as many berries as the round asks for. With 3 wanted, round 1 drags berries 0
            // to 2 and says one, two, three, while a later round adds three drag turns. Each pass
            // has its own index, so a signal that fires later still picks its own berry. In free
            // rounds the second drag also carries a tap on the button, which is open there once
            // one berry is held.
            foreach (var (index, berry) in berries[..game.noOfObjectsToDrag[round.Index]].Index())
                if (round.Number == 1)
                    round
                        .Question.After.Demonstrate(Move.Drag(berry, basket))
                        .Signal(() => game.PutInBasket(index), "pick one")
                        .Say(Patter.Count(index + 1));
                else
                    round.Turns.Add(
                        new Turn(Move.Drag(berry, basket), isFree && index == 1 ? Move.Tap(button.Owner) : null)
                    );
            // The press comes after all the drags, when the basket holds the wanted number.
            round.Turns.Add(new Turn(Move.Tap(button.Owner)));
        }
        var pressIt = new Line("Now press the green button.", "Ahora toca el botón verde.");
        stage.Rounds[0].Question.Before.Say(Patter.WatchMe);
        // Added after the loop, so that it is spoken once the demonstration has counted the last
        // berry.
        stage.Rounds[0].Question.After.Say(pressIt);
        // The first round's prompt loses its own words and asks for the button only, since nothing
        // can be dragged in that round.
        stage.Rounds[0].Prompt.Speech.Clear().Say(pressIt);

        // Adds a section to the round that asks for the button, and returns its start. The
        // controller uses that time as its prompt time once the basket in challenge 2 or 3 holds
        // the right number.
        static double ButtonPrompt(StagedRound round)
        {
            var section = round.Section("press the button", game => game.PromptFinished);
            section.Speech.Say(Patter.PressGreen);
            return section.Start;
        }
    }

    /// <summary>
    /// A slot starts out as the controller's Fill leaves an empty one, with picture and collider
    /// off. The strawberry is only a first sprite, as PutInBasket copies that of the berry put in.
    /// With isBasketObject set, letting the thing go outside the basket takes it out.
    /// </summary>
    private static SceneObject Slot(Stage stage, Vector2 at)
    {
        var slot = stage
            .Prop(Pictures.Strawberry, at, BerrySize)
            .AsOption(new GP_Game_094_InteractionManager { isBasketObject = true });
        (slot.Tag, slot.Picture().Enabled, slot.Require<Collider>().Enabled) = (FocusTags.GameOptionsDD, false, false);
        return slot;
    }

    private static HostController Waver(Stage stage) =>
        Character
            .Wrenli.Create(
                new SceneObject("Waving friend", stage.Play) { Position = new(3.6f, -0.15f), Scale = new(0.5f) }
            )
            .Owner.Add(new HostController());
}
