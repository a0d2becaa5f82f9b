/*
 * Stages a packing game: five things hang on a line, and the child drags those of one kind into a
 * basket, then presses a green button. Build sets up the basket, the things and the button first,
 * because the controller is made with the button and with the start of its introduction. The
 * rounds then get their places in the basket, their prompts and the times to which the controller
 * jumps. The same places serve again at the end, shrunk, for a small basket from each round.
 */
namespace Tembra.Games.Challenge.Game498;

/// <summary>
/// At the market, the child puts everything of one kind into the shopping basket. No other fruit lies about.
/// </summary>
public sealed class Game498Scene() : ChallengeScene(498, Setting.Market.Without("stalls"), new AllOfAKind(level: 1))
{
    private const float BasketSize = 4.6f;
    private const float ThingSize = 1.6f;

    private static readonly Vector2 BasketPlace = new(0, -1.9f);
    /// <summary>
    /// These are places on the stage, not offsets from the basket, so they must move along with
    /// BasketPlace. Zip pairs them with the right items in order and stops at the shorter list: a
    /// fourth right item would get no place.
    /// </summary>
    private static readonly Vector2[] PlacesInBasket = [new(-1.15f, -1.55f), new(0, -1.4f), new(1.15f, -1.55f)];

    protected override Line Story =>
        new("Let's fill our basket at the market!", "¡Hay que llenar nuestra canasta en el mercado!");

    protected override void Build(Stage stage)
    {
        var basket = stage.DropZone(BasketPlace, stage.Furniture.DeepBasket, BasketSize);
        stage.Prop(stage.Furniture.DeepBasketFront, BasketPlace, BasketSize, order: 6);
        stage.Options(
            new()
            {
                Count = 5,
                OnHue = FrameProps.Photo,
                Size = new(1.9f, 2.3f),
                Layout = Layout.WashingLine(3.2f),
                Motion = Motions.Sway,
                DropOn = [basket],
            }
        );
        stage.HowToPlay = new Line("Drag them into the basket.", "Arrastra tus respuestas a la canasta.");

        var button = SubmitButton.On(stage);
        // The controller jumps to the start of this section only in challenge 1; in later ones the
        // button comes up without it.
        var introduction = stage.Script.Section("the green button appears");
        introduction.Before.Effect(Fx.Sparkle, button.Owner).Sound(Sounds.Ding).Wait(1);
        stage.Ending.Before.Fade(button.Owner, 0);
        var game = stage.Controller(
            new Game_498_ChallengeController
            {
                greenButton = button,
                sparkle = Fx.Sparkle.At(BasketPlace),
                greenButtonActivationTime = introduction.Start,
            }
        );

        foreach (var round in stage.Rounds)
        {
            ArrangeInBasket(round);
            round.Special.Speech.Say(round.Number == 1 ? Patter.KeepGoing + Patter.PressGreen : Patter.KeepGoing);
            round.Special.End = stage.Game.PromptFinished;
            // The condition is asked during play: the prompt for the button takes over only once
            // the count of packed items reaches the round's total.
            round.PromptsInstead(Patter.PressGreen, when: () => game.HasPackedAll);
            round.Data.challangeData.challangeAutoCompleteTime = round.Correct.Start;
            round.Turns.Add(new Turn(Move.Tap(button.Owner)));

            var tooEarly = round.Section("too early", game => game.CorrectAnswerFinished);
            tooEarly.Speech.Say(Patter.MoreToFind);
            // When the button is pressed while items are missing, the controller reads this time
            // from the first correct option.
            round.Right.Data.interactionTimeOnTimeline = tooEarly.Start;
        }
        stage.KeepsWhatFollows();
        foreach (var round in stage.Rounds)
            BringBackBasket(stage, round);
    }

    /// <summary>At the end, there is a small basket with all that was packed in each round.</summary>
    private static void BringBackBasket(Stage stage, StagedRound round)
    {
        const float Scale = 0.43f;
        var place = new Vector2(stage.InRow(round, step: 2.06f), -2.5f);
        var packed = stage.Prop(stage.Furniture.DeepBasket, place, Scale * BasketSize, order: -5).OnShadow(-6).Hidden();
        // Subtracting BasketPlace gives the offset within the basket, which is then shrunk:
        // (-1.15, -1.55) becomes (-1.15, 0.35), and so about (-0.49, 0.15) from the small basket's
        // place.
        foreach (var (option, at) in round.Options.Where(option => option.IsRight).Zip(PlacesInBasket))
            stage.Prop(option.Choice.Picture, place + Scale * (at - BasketPlace), Scale * ThingSize, packed);
        stage.Prop(stage.Furniture.DeepBasketFront, place, Scale * BasketSize, packed, order: 6);
        stage.Ending.Before.Enters(packed);
    }

    /// <summary>Gives each right item of a round its own place in the basket.</summary>
    private static void ArrangeInBasket(StagedRound round)
    {
        foreach (var (option, place) in round.Options.Where(option => option.IsRight).Zip(PlacesInBasket))
        {
            // The controller flies a packed item to this object's position, and shows this object
            // in place of an item that it packs itself, so it must carry the same picture.
            var placed = option.Record.targetObjData[0].spriteObject!;
            (placed.Parent, placed.Position) = (round.Group, place);
            placed.Picture().Sprite = option.Choice.Picture.Fitted(ThingSize, ThingSize);
        }
    }
}
