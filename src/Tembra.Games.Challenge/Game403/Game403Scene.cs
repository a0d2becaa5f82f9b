/*
 * Stages four tap rounds, in each of which a thing is chosen and tossed down beside a sack, and a
 * fifth in which the child packs the four from memory. Adapted writes the words and choices of the
 * fifth, SetOutGear lays out its draggable things, and Build adds the green button and hands both
 * to Game_403_Challenge_Controller. The controller finds the packed pictures by option index, so
 * the things must be offered first, in the order of their pictures, and the button last.
 */
using static Tembra.Games.Challenge.Game403.Game_403_Challenge_Controller;
using static Tembra.Games.Challenge.Game403.Game_403_Interaction_Manager;

namespace Tembra.Games.Challenge.Game403;

/// <summary>
/// In the hills, the child chooses four things for a hike, and then remembers which they were and packs them.
/// </summary>
public sealed class Game403Scene() : ChallengeScene(403, Setting.Hills, new PlanningATrip(level: 1))
{
    private static readonly Vector2 Camp = new(0, -1.1f);
    /// <summary>
    /// A thing's place here picks its entry in Peeping, so the two arrays must keep the same length
    /// and order.
    /// </summary>
    private static readonly Thing[] Gear = [Pictures.Map, Pictures.Sandwich, Pictures.Flashlight, Pictures.Coat];

    /// <summary>Where each of them peeps from the sack, so that all can be recognised.</summary>
    private static readonly (float Across, int Order)[] Peeping = [(-0.25f, 0), (0.5f, 1), (-1, 1), (1.2f, 0)];

    public override Sprite Icon => Pictures.Backpack;

    protected override Line Story => new("We are going on a long hike!", "¡Nos vamos de excursión!");

    protected override Round Adapted(Round round, int challenge) =>
        challenge != PackingChallenge
            ? round
            : round with
            {
                Question = new(
                    "Drag the four things that we chose into the backpack.",
                    "Arrastra a la mochila las cuatro cosas que elegimos."
                ),
                Hint = new("Think of what we need on our way.", "Piensa en lo que necesitamos para el camino."),
                Reminder = new("We can leave that at home.", "Eso lo podemos dejar en casa."),
                Explanation = new("We have everything we need.", "Tenemos todo lo que necesitamos."),
                Right = Choices.Of(Gear),
                Wrong = [Choices.Of(Pictures.Television)],
            };

    protected override void Build(Stage stage)
    {
        var packing = stage.Rounds[^1];
        var sack = stage.Prop(Bags.OpenSack, Camp, order: 3).Touchable();
        sack.Require<Collider>().TakesPointer = false;
        stage.Prop(Props.Shadow(), Camp, size: 3.2f, order: -7);
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Signpost,
                Size = new(2, 2.6f),
                Layout = Layout.Ground(-3.9f),
                Input = () => new Game_403_Interaction_Manager(),
                In = round => round != packing,
            }
        );
        foreach (var round in stage.Rounds.SkipLast(1))
        {
            // Things from rounds 1 and 2 move left by 1.2 and later ones right by 2.5, which opens
            // an extra gap of 3.7 for the sack between them.
            var beside = Camp + new Vector2(stage.InRow(round, 1.3f) + (round.Number > 2 ? 2.5f : -1.2f), 0.6f);
            var leaving = round.Solved.After.Hide(round.Right.Object.Parent!);
            var chosen = stage.Toss(leaving, round.Right, beside, size: 1.25f);
            leaving.Wait(Tossing.Time);
            stage.Prop(Props.Shadow(), beside - Vector2.UnitY * 0.55f, size: 1.3f, chosen, order: -1);
            // The chosen things, each with the shadow that hangs on it, are gone before the
            // packing, so that the child has to remember them.
            packing.Prepare(() => chosen.Active = false);
        }

        var packed = SetOutGear(stage, packing, sack);
        var button = stage
            .GreenButton()
            .AsOption(new Game_403_Interaction_Manager())
            .Hidden()
            .Animated(Motions.Breathe);
        // The list holds hidden pictures that the controller switches on as things land, so the
        // button stays dim until the first is in the sack.
        button.DimUntil(() => packed.Any(thing => thing.Active));
        // The button counts as a right option and borrows the first right choice. The controller
        // takes one off the total, so that four packed things are enough.
        packing.Offer(button, packing.Lesson.Right[0], isRight: true);
        var tooSoon = packing.Section("pressed too soon", flow => flow.IncorrectAnswerFinished);
        tooSoon.Speech.Say(
            new Line("Something is still missing from the backpack.", "Todavía falta algo en la mochila.")
        );
        var poof = Fx.Poof.CreateHidden().Owner;
        poof.Position = button.Position;

        var game = stage.Controller(
            new Game_403_Challenge_Controller
            {
                SackObjToActivateOnDrag = packed,
                Opp5FailTime = tooSoon.Start,
                greenCheckButton = button,
                poofObj = poof,
                greenButtonPopSfx = Sounds.Pop,
            }
        );
        stage.View = new Game_403_ChallengeView();

        // A wrong drop on a full sack has no section that would reopen input.
        stage.Rules.canClickDuringWrongAnswerPrompt = true;
        packing.Question.After.Signal(game.EnableGreenButton).Say(Patter.PressGreen);
        packing.PromptsInstead(Patter.PressGreen, when: () => game.HasAllCorrectAnswers);
        packing.Correct.Before.Play(sack, Motions.Hop);
        packing.Solved.Before.Fade(button, 0);
        // SkipLast leaves out the button, which is a right option too. Index counts after the
        // filter, so only the first drag goes without a tap on the button as its second move.
        foreach (var (index, item) in packing.Options.SkipLast(1).Where(item => item.IsRight).Index())
            packing.Turns.Add(new Turn(Move.Drag(item.Object, sack), index == 0 ? null : Move.Tap(button)));
        packing.Turns.Add(
            new Turn(Move.Tap(button))
            {
                When = () => game.HasAllCorrectAnswers && StaticGameValues.CanClickGameOptions,
            }
        );
    }

    /// <summary>
    /// Returns each thing as it is once the packing is over: peeping from the sack, or left where it lay.
    /// </summary>
    private static List<SceneObject> SetOutGear(Stage stage, StagedRound round, SceneObject sack)
    {
        const float Size = 1.6f;
        List<SceneObject> packed = [];
        foreach (var (choice, place) in round.Mixed(5).Zip(Layout.Row(-2.9f).Places(5, round.Index)))
        {
            var item = round.OfferDragged(
                stage.Prop(choice.Picture, place, Size, round.Group),
                choice,
                new Game_403_Interaction_Manager { objInteractionType = EInteractionType.DragDrop }
            );
            item.DropsOn([sack], item.IsRight ? sack : null, placed: null, item.Feedback);
            // The controller's SettleOption passes this on, so that the dragged thing stays gone
            // and only its picture in the sack is seen.
            item.Data.shouldStayVisible = false;
            // Looks up the place by thing, since the options are mixed: the sandwich is entry 1 of
            // Gear and peeps out at x 0.5, y -1.1 + 3.1 = 2. The wrong thing gets zeros, which are
            // not used.
            var (across, order) = item.IsRight ? Peeping[Array.IndexOf(Gear, choice.Value)] : default;
            var peeping = Camp + new Vector2(across, 3.1f);
            // Every option adds one picture, the wrong one too, because the controller pairs this
            // list with the options by index.
            packed.Add(
                (
                    item.IsRight
                        ? stage.Prop(choice.Picture, peeping, size: 1.2f, sack, order)
                        : stage.Prop(choice.Picture, place, Size, round.Group)
                ).Hidden()
            );
        }
        return packed;
    }
}
