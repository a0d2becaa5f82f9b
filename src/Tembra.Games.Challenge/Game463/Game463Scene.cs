/*
 * Stages a picture frame and a cauldron whose bubbles carry letters. Build creates the frame and
 * passes its renderer, with one framed picture per round, to the controller, which swaps them as
 * challenges change. A press on the frame reaches the controller through FrameController's event
 * and repeats the prompt. The script of each question decides when the picture changes and when
 * answers are accepted.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Matches;

namespace Tembra.Games.Challenge.Game463;

/// <summary>
/// By the waterfall, a magic frame shows a picture, and a cauldron blows bubbles with letters for it.
/// </summary>
public sealed class Game463Scene() : ChallengeScene(463, Setting.Waterfall, new FirstLetter(level: 3))
{
    private const float FrameSize = 4;
    private static readonly Vector2 FramePlace = new(-2.9f, 0);
    private static readonly Vector2 PotPlace = new(2.5f, -3.6f);

    private static readonly Sprite Easel = Drawn.Sprite("easel legs", s => s.Easel(0, 136, 264, 306, 148));

    private static readonly Sprite Cauldron = Drawn.Sprite(
        "bubbling cauldron",
        s => s.Cauldron(0, 0, 0.76f, Paints.Mint)
    );

    public override Sprite Icon => Holders.Frame.With(Pictures.Bubbles);

    protected override Line Story =>
        new("My magic frame is full of pictures!", "¡Mi marco mágico está lleno de dibujos!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(Easel, FramePlace, order: -9);
        var pot = stage.Prop(Cauldron, PotPlace);
        var frame = stage.Prop(Holders.Frame.With(Pictures.Wand), FramePlace, FrameSize).Touchable();
        // Raises the event that the controller listens to while it is enabled; without it,
        // pressing the frame would not repeat the prompt.
        frame.Add(new FrameController());
        // Kept before a round can replace it, because the ending puts this first picture back.
        var atFirst = frame.Picture().Sprite;
        stage.Ending.Before.Signal(() => frame.Picture().Sprite = atFirst, "show the wand again");
        // The framed pictures are fitted to the size of the frame and listed in round order, so a
        // swap does not resize the frame, and challenge 1 finds its picture at index 0.
        var game = stage.Controller(
            new Game_463_ChallengeController
            {
                sparkle = Fx.Sparkle.Create(),
                bubbles = Fx.Bubbles.At(PotPlace + 2 * Vector2.UnitY),
                frame = frame.Picture(),
                frameSprites = stage.Each(round =>
                    Holders.Frame.With(round.Lesson.Shown[0]).Fitted(FrameSize, FrameSize)
                ),
                qaroController = stage.Cast.Host.Owner.Require<HostController>(),
            }
        );
        // The bubbles come from the pot, which must therefore exist by now.
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Size = new(2.3f),
                Layout = Layout.At(new(1, 0), new(2.5f, 2.7f), new(4, 0.1f)),
                Motion = Motions.Bob,
                From = pot,
            }
        );
        // In two rows, between the easel and the tree.
        foreach (var (row, rounds) in stage.Rounds.Chunk(3).Index())
            stage.Exhibits(
                rounds.Select(round => Holders.Bubble.With(round.Matched())),
                PotPlace + new Vector2(-0.4f, 5.3f - 1.7f * row),
                step: 1.8f
            );
        // Sets the picture from the round's own index and not from the controller's ChallengeId,
        // which UpdateFrame uses when the question starts.
        foreach (var round in stage.Rounds)
            round.Prepare(() => game.frame.Sprite = game.frameSprites[round.Index]);
        // The order matters: the new picture is in place before the frame pulses, and taps count
        // as answers only after the bubbles have had half a second.
        stage
            .Every(round => round.Question.Before)
            .Signal(game.UpdateFrame)
            .Play(frame, Motions.Pulse)
            .Signal(game.PlayBubbleParticles)
            .Sound(Sounds.Bubbles)
            .Wait(0.5)
            .Signal(game.AcceptOptionInput);
        // The host's pending gestures are cleared before the right answer plays.
        stage.Every(round => round.Correct.Before).Signal(game.CallResetAnimationOnHost).Play(pot, Motions.Hop);
    }
}
