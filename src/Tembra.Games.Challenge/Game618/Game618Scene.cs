/*
 * Builds a story whose taps jump to sections of the timeline. Build reserves one section for the
 * host's exit and one for the frog's leap, and gives their start times to the controller, which
 * jumps there when the hat or the frog is tapped. The rounds in between share two pairs of word
 * boards, which the controller fills with sprites and this scene fades. FreeTheHost and
 * ConjureFrog write the two sections and decide what follows when no tap comes.
 */
using static Tembra.Games.Challenge.Game618.Override_Game_618_ChallangeController;
using static Tembra.Games.Challenge.Game618.Override_Game_618_InteractionManager;

namespace Tembra.Games.Challenge.Game618;

/// <summary>
/// In the glade, the child frees the host from a magic hat, mends words with the letters that bubble out of it, and
/// finds a frog.
/// </summary>
public sealed class Game618Scene() : ChallengeScene(618, Setting.MushroomGlade, new MissingLetter(level: 4))
{
    private const double TimeToTap = 6;
    private const double FadeTime = 0.3;
    private const float BoardLevel = 2.2f;
    private const float LineLevel = 3.5f;

    private const float HatSize = 2;

    private static readonly Vector2 HatFeet = new(0, -3.85f);
    /// <summary>
    /// Works out to (0, -1.85). The host, the letters and the puffs of smoke start here and the
    /// frog is placed relative to it, so a change to HatSize or HatFeet moves them all.
    /// </summary>
    private static readonly Vector2 HatTop = HatFeet + new Vector2(0, HatSize);
    /// <summary>
    /// One x for each of the four options, 2.6 apart and centred on the hat, which leaves 0.5
    /// between bubbles of size 2.1.
    /// </summary>
    private static readonly float[] AboveHat = [-3.9f, -1.3f, 1.3f, 3.9f];

    /// <summary>Up to the child's nose, and back into the hat.</summary>
    private static readonly AnimationClip Leap = new AnimationClip(ScreenJump, 1.9f, ClipEnd.Hold)
        .Move("", (0, 0, 0), (0.4f, 0, 2.6f), (0.7f, 0, -0.5f), (1.1f, 0, -0.5f), (1.5f, 0, 2.6f), (1.9f, 0, 0))
        .Scale("", (0, 1), (0.4f, 1), (0.7f, 3), (1.1f, 3), (1.5f, 1));

    public override Sprite Icon => Pictures.TopHat;

    protected override Line Story =>
        new("Help! I am stuck in my magic hat!", "¡Ayuda! ¡No puedo salir de mi sombrero mágico!");

    protected override void Build(Stage stage)
    {
        // Each word hangs across from its picture: the first pair at 1.4 with pictures at -2.2,
        // the second mirrored at -1.4 with pictures at 2.2.
        var (first, second) = (Pair(stage, x: 1.4f), Pair(stage, x: -1.4f));
        // Made before the controller, which takes their start times as plain numbers. Their
        // contents are added further down.
        var (hostOut, leap) = (stage.Script.Section("out of the hat"), stage.Script.Section("the frog leaps"));
        var game = stage.Controller(
            new Override_Game_618_ChallangeController
            {
                data = stage.Each(WordsOf),
                questionSpriteRenderer = first.Question,
                answerSpriteRenderer = first.Answer,
                opp4QuestionSpriteRenderer = second.Question,
                opp4AnswerSpriteRenderer = second.Answer,
                answerBox1 = first.Answer.Owner,
                answerBox2 = second.Answer.Owner,
                qaroOutTime = hostOut.Start,
                frogTime = leap.Start,
                FrogJump = Sounds.Boing,
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameShapes.Bubble,
                Size = new(2.1f),
                Layout = Layout.At([.. AboveHat.Select(x => new Vector2(x, -0.6f))]),
                Motion = Motions.Bob,
                From = new SceneObject("Opening of the hat", stage.Play) { Position = HatTop },
                Input = () => new Override_Game_618_InteractionManager(),
            }
        );
        stage.OwnSubjects();
        hostOut.Before.Show(stage.Line(LineLevel).Hidden());
        stage.Keyboard = new Override_Game_618_KeyboardAccessibilityManagerGenericScript();

        stage.KeepsWhatFollows();
        stage.Ending.Before.Show(stage.Line(LineLevel).Hidden());
        var hat = new SceneObject("Hat", stage.Play) { Position = HatFeet }.Animated(null, Motions.Wobble);
        // The centre sits 0.9 above the feet, at y -2.95. Being a child of the hat, the crown
        // moves with the wobble played on its parent, while the tap area belongs to the crown
        // itself.
        var crown = stage.Prop(Pictures.TopHat, HatFeet + Vector2.UnitY * HatSize * 0.45f, HatSize, hat, order: 2);
        crown.Rotation = 180;
        FreeTheHost(stage, crown.TappedLater(Script(InteractionObject.hat)), hostOut, game, first.Question);
        foreach (var round in stage.Rounds)
        {
            // Must split the rounds as UsesFirstPair does in the controller, or the wrong board
            // would be faded. With a limit of 4, rounds 1 to 3 use the first pair.
            var isEarly = round.Number < FirstOfSecondPair;
            var (question, answer) = isEarly ? first : second;
            var picture = stage
                .Prop(
                    Cards.Picture(round.Lesson.Shown[0], Hue.Purple),
                    new(isEarly ? -2.2f : 2.2f, BoardLevel),
                    size: 2.6f,
                    order: -10
                )
                .Pegged()
                .Hidden();
            round.Shows(picture);
            // The first word hangs there with its picture as soon as the host speaks of it.
            if (round.Number == 1)
                hostOut.Before.Show(picture);
            round.Question.Before.Play(hat, Motions.Wobble).Effect(Fx.Twinkle, HatTop).Sound(Sounds.Bubbles);
            round.FillsGap(() => game.Fade(answer, 1, FadeTime), at: question.Owner);
            round.Correct.Before.Signal(game.PlayCelebration);
            // Later rounds reuse these two renderers, and a starting challenge resets only the
            // question's alpha, so a solution left visible would cover the next question.
            round.Correct.After.Signal(() => game.FadeEach([question, answer], 0, FadeTime), "clear the word");
            HangUpWord(stage, round);
        }
        ConjureFrog(stage, leap);
    }

    /// <summary>For the farewell.</summary>
    private void HangUpWord(Stage stage, StagedRound round)
    {
        const float Size = 2.2f;
        // The centre lies half a card below the line, at 3.5 - 1.1 = 2.4, so that the card hangs
        // from it.
        var word = stage
            .Prop(
                Cards.Labelled(round.Lesson.Shown[0], round.Lesson.Passage![Language], Hue.Green),
                new(stage.InRow(round, step: 2), LineLevel - Size / 2),
                Size,
                order: -10
            )
            .Pegged()
            .Hidden();
        stage.Ending.Before.Enters(word);
    }

    private static Override_Game_618_InteractionManager Script(InteractionObject kind) =>
        new() { _interactionObject = kind };

    /// <summary>
    /// Both boards hang at the same spot with the answer one order higher, so fading it in covers
    /// the word with the gap.
    /// </summary>
    private static (SpriteRenderer Question, SpriteRenderer Answer) Pair(Stage stage, float x)
    {
        return (Board(order: -4), Board(order: -3));

        SpriteRenderer Board(int order) =>
            stage.Prop(Card(Hue.Purple), new(x, BoardLevel), order: order).Pegged().Unseen().Picture();
    }

    private static Holder Card(Hue hue) => Cards.Blank(hue, 340, 208);

    /// <summary>
    /// The controller reads these by challenge number minus one, so they have to stay in the order
    /// of the rounds.
    /// </summary>
    private Override_Game_618_ChallangeController.OppData WordsOf(StagedRound round) =>
        new(
            Card(Hue.Purple).With(round.Lesson.Shown[1]),
            Card(Hue.Green).With(Lettering.Of(round.Lesson.Passage![Language]))
        );

    /// <summary>
    /// Takes the crown, not the hat that holds it, because the wobble plays on the parent, which
    /// must exist. A tap jumps to the exit section at once; without one, the intro runs out after
    /// six more seconds and its end calls the same QaroOut. The exit section then ends the intro.
    /// </summary>
    private void FreeTheHost(
        Stage stage,
        SceneObject hat,
        Section hostOut,
        Override_Game_618_ChallangeController game,
        SpriteRenderer firstWord
    )
    {
        var host = stage.Cast.Host.Owner;
        // Stays invisible until the exit section places the host at the top of the hat and shows
        // it.
        host.Opacity = 0;
        stage
            .Intro.Speech.Play(hat.Parent!, Motions.Wobble)
            .Say(Story)
            .OpensToTaps(hat)
            .Say(new("Tap the hat to let me out.", "Toca el sombrero para sacarme."))
            .Play(hat.Parent!, Motions.Wobble)
            .Wait(TimeToTap);
        stage.Key.Intro.Add(hat.TapWhileOpen());
        // Closes the hat first: after a wait without a tap its area is still on, and a late tap
        // would jump back to the start of this section. The first word gets its sprite here
        // because the controller sets it only when a challenge starts.
        hostOut
            .Before.OpensToTaps(hat, isOpen: false)
            .Effect(Fx.Poof, HatTop, 2)
            .Sound(Sounds.Poof)
            .Signal(() => (host.Position, host.Opacity) = (HatTop, 1), "appear")
            .Move(host, Floor.Host, 1, hop: 2.5f)
            .Signal(() => firstWord.Sprite = game.data[0].questionSprite, "hang up the first word")
            .Signal(() => game.Fade(firstWord, 1, FadeTime), "show it")
            .Wait(1.2);
        hostOut.Speech.Say(Patter.Thanks(0) + Lesson.Invitation);
        (stage.Intro.End, hostOut.End) = (game.QaroOut, game.IntroFinished);
    }

    /// <summary>
    /// Order 1 keeps the frog behind the crown, which has order 2. The leap raises it to 3 after
    /// 0.4 seconds, at the top of the jump, and lowers it after 1.5, at the top of the way back.
    /// </summary>
    private static void ConjureFrog(Stage stage, Section leap)
    {
        var frog = stage
            .Prop(Pictures.Frog.Sprite.Resting(Posture.Floats), HatTop + Vector2.UnitY * 0.45f, size: 2, order: 1)
            .Animated(Motions.Breathe, Leap)
            .TappedLater(Script(InteractionObject.frog))
            .Hidden();
        var encore = stage.InvitesAfterwards(
            new("Look who else was in my hat! Tap the frog.", "¡Mira quién más estaba en mi sombrero! Toca la rana.")
        );
        encore.Before.Effect(Fx.Poof, frog, 2).Sound(Sounds.Ribbit).Show(frog).OpensToTaps(frog);
        // Without a tap in six seconds the frog closes and the encore leads to the ending. A tap
        // jumps to the leap instead, which has its own way there.
        encore.After.Wait(TimeToTap).OpensToTaps(frog, isOpen: false);
        encore.Then(stage.Ending);
        // While it is large, it is in front of its hat.
        leap.Speech.Wait(0.4)
            .Signal(() => frog.Picture().Order = 3, "come nearer")
            .Wait(1.1)
            .Signal(() => frog.Picture().Order = 1, "go back")
            .Wait(Leap.Duration - 1.5);
        // The waits add up to the length of the clip, 0.4 + 1.1 + 0.4 = 1.9 seconds, so the frog
        // has landed before the ending begins.
        leap.Then(stage.Ending);
        stage.Key.Ending.Add(frog.TapWhileOpen());
    }
}
