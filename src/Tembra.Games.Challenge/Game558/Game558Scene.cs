/*
 * Builds the campsite sorting game and rewrites each round's script around a deck the child may
 * use in any order. Build lays out the deck and its picker, then the two verdict buttons and the
 * sign, and hands them to the controller; the cards must exist before the sign's rows, which reuse
 * their sprites. Script then alters the rounds: the question asks for a card, the prompt asks
 * about that card, and the special section depends on whether one is held. Row yields the pictures
 * that the controller later reveals.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game558;

/// <summary>
/// At the campsite, the child hands Zuvo cards in any order, and says of each whether it is safe for the camp's board.
/// </summary>
public sealed class Game558Scene() : ChallengeScene(558, Setting.Campsite, new SafeOrNot(level: 2))
{
    private const float CardSize = 1.7f;
    private const float SlotSize = 1.15f;

    private static readonly Line PickOne = new(
        "Pick a card. Is it safe or not?",
        "Escoge una tarjeta. ¿Es peligroso o no?"
    );
    private static readonly Bounds Deck = new(new(-5.1f, -2.2f), new(-1.3f, 3.5f));
    private static readonly Vector2 Chart = new(2.5f, 1.9f);
    private static readonly Vector2 Lap = new(-6.5f, -3.05f);

    protected override int RoundCount => 6;
    protected override Line Story =>
        new("Our camp needs a safety sign.", "Nuestro campamento necesita un letrero para cuidarnos.");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(Board(330, 480, legs: 100), Deck.Center, order: -12);
        // A null sprite is how HoldsACard knows an empty hand, so the blank that Prop was given is
        // removed at once.
        var slot = stage.Prop(Cards.Blank().Sprite, Lap).Unseen().Picture();
        (slot.Sprite, slot.SortingLayer, slot.Owner.Scale) = (null, SortingLayer.Foreground, new(0.75f));
        var picker = stage.Play.Add(new Game_558_Cards_InteractionManager { zuvoChestSprite = slot });
        var places = Layout.Grid(2, Deck).Places(RoundCount, 0);
        picker.cardSprites = stage.Each(round =>
        {
            stage.Prop(stage.Furniture.Slot(), places[round.Index], CardSize - 0.15f, order: -11);
            var card = stage
                .Prop(Cards.Picture(round.Lesson.Shown[0], Hue.At(round.Index)), places[round.Index], CardSize)
                .Touchable();
            // The picker makes this id the current challenge, so it has to be the round's number
            // and not its index.
            card.Add(new Game_558_CardInteractionHandler { id = round.Number, interactionManager = picker });
            return card.Picture();
        });

        Choice[] verdicts = [SafeOrNot.Safe, SafeOrNot.NotSafe];
        SceneObject[] buttons =
        [
            .. verdicts.Select(
                (verdict, side) =>
                    stage.Prop(Look(verdict), new Vector2(1.1f + 2.8f * side, -2.7f)).OnPlate().AsOption()
            ),
        ];
        stage.KeepsWhatFollows();
        var sign = new SceneObject("Safety sign", stage.Play);
        stage.Prop(Board(470, 250, legs: 150), Chart, parent: sign, order: -12);
        // The rows of the sign lie at 1.9 + 0.68 = 2.58 for safe and 2.58 - 1.36 = 1.22 for not
        // safe.
        var game = stage.Controller(
            new Game_558_ChallengeController
            {
                gridSprites =
                [
                    .. verdicts.SelectMany(
                        (verdict, row) => Row(stage, sign, picker.cardSprites, verdict, Chart.Y + 0.68f - 1.36f * row)
                    ),
                ],
                middlePoof = new(Lap, size: 0.55f),
                answerGridPoof = new(size: 0.5f),
                poofAudio = Sounds.Poof,
                buttons = buttons,
                zuvoBodyCard = slot,
                opCards = picker.cardSprites,
            }
        );
        stage.Keyboard = new Game_558_KeyboardAccessibility();
        stage.HowToPlay = new(
            "Then tap green if it is safe, or red if it is not.",
            "Luego toca el rojo si es peligroso, o el verde si no."
        );
        stage.DealsOnto(game.buttons, Look, _ => verdicts);
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = stage
            .Effects
            .shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        // The chart stands at x 2.5, so a shift of -2.5 brings it to the middle.
        stage.Ending.Before.Move(sign, Vector2.UnitX * -Chart.X, seconds: 0.8);
        // The controller stops this timer in OnStart, and this step starts it once the intro is
        // over.
        stage.Intro.After.Signal(
            () => World.Find<GameInactivityController>()?.ShouldTimerWork(true),
            "watch for an absent child"
        );
        foreach (var round in stage.Rounds)
            Script(round, game);
    }

    /// <summary>
    /// A round opens by asking for a card. Its prompt is its own card's question, and its special section repeats
    /// either.
    /// </summary>
    private static void Script(StagedRound round, Game_558_ChallengeController game)
    {
        round.Question.Before.Signal(() => game.setWrongAnsCount(0), "start afresh").Signal(game.MakeOpCardsClickable);
        round.Question.Speech.Clear().Say(PickOne);
        round.Prompt.Before.Signal(game.StartCanClickOptions);
        round.Prompt.Speech.Clear().Say(round.Lesson.Question);

        var noCard = round.Section("no card yet", _ => game.PromptFinished);
        noCard.Speech.Say(PickOne);
        // With an empty hand there is no card to ask about, so the section leaves for the request
        // to pick one.
        round.Special.Before.GoTo(noCard, when: () => !game.HoldsACard);
        round.Special.Speech.Say(round.Lesson.Question);
        round.Special.End = game.PromptFinished;
        // A verdict counts only while a card is held, so the round's turns have to begin with its
        // card.
        round.Turns.Insert(0, new Turn(Move.Tap(game.opCards[round.Index].Owner)));
    }

    private static Sprite Look(Choice verdict) => verdict.Picture.Fitted(2.1f, 2.1f);

    /// <summary>A verdict's sign, and after it a place for each card that deserves it.</summary>
    private static IEnumerable<SpriteRenderer> Row(
        Stage stage,
        SceneObject sign,
        SpriteRenderer[] cards,
        Choice verdict,
        float y
    )
    {
        stage.Prop(verdict.Picture, new Vector2(Chart.X - 2.2f, y), size: 0.7f, sign);
        // Index numbers the rounds after the filter, so the places fill from the left without
        // gaps, at x 1.6, 3.0 and 4.4 for three cards.
        foreach (
            var (index, round) in stage.Rounds.Where(round => round.Lesson.Right[0].Value.Equals(verdict.Value)).Index()
        )
        {
            var place = new Vector2(Chart.X - 0.9f + 1.4f * index, y);
            stage.Prop(stage.Furniture.Slot(), place, SlotSize, sign, order: -1);
            // It must be the card's own sprite, since CorrectAnswerReaction finds the place by
            // comparing sprites.
            var shown = stage.Prop(cards[round.Index].Sprite!, place, parent: sign).Unseen();
            shown.Scale = new Vector2(SlotSize / CardSize);
            yield return shown.Picture();
        }
    }

    private static Sprite Board(int width, int height, int legs) =>
        Drawn.Sprite(
            $"camp board {width}x{height}",
            s =>
            {
                s.Shadow(0, height / 2 + legs, width / 2);
                // The legs begin at the board's middle and are painted before it. With a height of
                // 480 and legs of 100 they end at 240 + 100 = 340, so only the last 100 show below
                // the edge.
                s.Bold(Box(width / 2 - 50, 0, 22, height / 2 + legs, 6).Paired, Paints.Bark, 5);
                s.Bold(Box(-width / 2, -height / 2, width, height, 18), Paints.Timber, 7);
            }
        );
}
