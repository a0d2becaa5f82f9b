/*
 * Runs a memory game in which a card is seen briefly, turned over and then asked about. Build
 * creates one pair of cards, face and back, under a common parent, and WriteRound reuses them in
 * each round by changing the face. From round 2 on, the question leads through the quick look to
 * the child's turn, where PauseMyTimeline waits for an answer; round 1 is demonstrated instead. A
 * wrong answer shows the card again and returns to the turn. The controller's animationPlayed flag
 * remembers this and sends a later right answer through an extra section.
 */
namespace Tembra.Games.Guided.Game230;

/// <summary>
/// In the magical forest, a fairy shows a card of dots for a moment, and the child tells how many there were.
/// </summary>
public sealed class Game230Scene() : GuidedScene(230, Setting.MagicalForest, new QuickLook(level: 2))
{
    private const float CardWidth = 330;
    private const float CardHeight = 250;
    private const double DropTime = 0.5;
    private const double LookTime = 2;

    private static readonly Vector2 CardPlace = new(-0.4f, 1.9f);

    private static readonly Line HowManyWere = new("How many dots did you see?", "¿Cuántos puntos viste?");

    protected override Line Story =>
        new(
            "The fairy's cards turn over by magic. Look quickly!",
            "Las cartas del hada se voltean con magia. ¡Mira rápido!"
        );

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var fairy = stage.Prop(Actor.Fairy.Portrait, new Vector2(3.6f, 2.2f), size: 2.6f).Animated(Motions.Bob);
        var cards = new SceneObject("Cards", stage.Play) { Position = CardPlace }.Animated(Motions.Bob);
        // The face starts hidden and the back visible; ShowCard then keeps exactly one of them
        // active. Both hang under cards, so moving or fading that parent takes the pair along.
        var game = stage.Controller(
            new GP_Game_230_ChallengeController
            {
                cardDropAudio = Sounds.Drop,
                mainCard = stage.Prop(Face(stage.Rounds[0]), CardPlace, parent: cards).HeldUp(stage).Hidden(),
                dummyCard = stage
                    .Prop(Cards.Back(Hue.Purple, CardWidth, CardHeight), CardPlace, parent: cards)
                    .HeldUp(stage),
                oppThreeSprite = Cards.Back(Hue.Pink, CardWidth, CardHeight),
                optionFourHighlight = Fx
                    .Twinkle.CreateHidden(stage.Rounds[GP_Game_230_ChallengeController.HighlightedChallenge - 1].Group)
                    .Owner,
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Gem,
                Layout = Layout.Ground(),
                RightAt = number => number == GP_Game_230_ChallengeController.HighlightedChallenge ? 3 : null,
                Input = () => new GP_230_InteractionManager(),
            }
        );
        // Challenge 2 is Rounds[1], the round whose group holds the twinkle. Its right answer's
        // Home is read after stage.Options has received the layout.
        game.optionFourHighlight.Position = stage.Rounds[1].Right.Home;
        stage.Ending.Before.Fade(cards, 0);
        stage.Reunites(round => round.Lesson.Shown[0], level: -1.7f, step: 2, size: 1.6f);
        stage.Reunites(round => round.Answer, level: -3.7f, step: 2);
        foreach (var round in stage.Rounds)
            WriteRound(round);

        void WriteRound(StagedRound round)
        {
            // Puts in this round's face and lifts the cards 5 units, to y = 6.9, so that the
            // question's steps can drop them into place.
            round.Prepare(() =>
                (game.mainCard.Picture().Sprite, cards.Position) = (Face(round), CardPlace + Vector2.UnitY * 5)
            );
            // The flag is cleared first, so a second look in the last round has no effect on this
            // one. The wait equals the move, which puts the sound at the landing;
            // PlayDropCardSound plays it once per challenge.
            round
                .Question.Before.Signal(game.ResetAnimationBool)
                .Signal(() => game.ShowCard(faceUp: true))
                .Move(cards, CardPlace, DropTime)
                .Wait(DropTime)
                .Signal(game.PlayDropCardSound);
            var (look, turn) = (round.Section("quick look"), round.Section("the child's turn"));
            round.Question.RunsOnInto = look;
            turn.End = game.PauseMyTimeline;
            // In round 1 the card stays face up, and ForceCorrectAnswer demonstrates the answer.
            // Later rounds give a look of 2 seconds before the card turns.
            if (round.Number == 1)
                look.Then(round.Correct).Before.Signal(game.ForceCorrectAnswer);
            else
                TurnOver(look.Then(turn).Before.Wait(LookTime), faceUp: false);
            turn.Speech.Say(HowManyWere);
            // A prompt repeats the look: face up before it, then down again 2 seconds after it.
            TurnOver(round.Prompt.Before, faceUp: true);
            TurnOver(round.Prompt.After.Wait(LookTime), faceUp: false);
            TurnOver(round.Solved.Before, faceUp: true);
            foreach (var wrong in round.Options.Where(option => !option.IsRight).Select(option => option.Feedback))
            {
                // CheckForAttempts has to come first, since HandleCard does nothing while
                // animationPlayed is false.
                wrong.Before.Signal(game.CheckForAttempts).Signal(game.HandleCard);
                wrong.After.Wait(LookTime);
                // Skips the question and the quick look. OnIncorrectAnswerFinished has the
                // timeline play on and turns the card face down again before the child's new turn.
                wrong.RunsOnInto = turn;
            }
            var secondLook = round.Section("right after a second look");
            secondLook.Then(round.Correct);
            secondLook.Speech.Signal(game.HandleCard).Say(new("Looking again helped!", "¡Mirar otra vez te ayudó!"));
            // FeedbackTime returns this time only for a right answer with animationPlayed set.
            // Without a second look, the right answer takes its usual feedback time.
            round.Right.Data.overrideQuestionTimeOnTimeline = secondLook.Start;
        }

        void TurnOver(Steps steps, bool faceUp) =>
            steps
                .Play(fairy, Motions.Wobble)
                .Play(cards, Motions.Squash)
                .Sound(Sounds.PageTurn)
                .Signal(() => game.ShowCard(faceUp));
    }

    private static Sprite Face(StagedRound round) =>
        Cards.Blank(Hue.Purple, CardWidth, CardHeight).With(round.Lesson.Shown[0]);
}
