/*
 * Builds a scene in which three hippos in a water hole carry letters and the child taps one of
 * them. Build stacks far water, hippos and near water, hands ripples and sounds to
 * Game205_ChallengeController, then adds timed steps to every round. Those steps signal the
 * controller once per option, so that the mouths open in turn, and show the found letter in a
 * bubble. Hippo assembles one tappable hippo, whose child names have to agree with the animation
 * paths in HippoArt.
 */
namespace Tembra.Games.Challenge.Game205;

/// <summary>
/// At the water hole, three hippos show a letter each, and a flamingo comes to drink for every one that is found.
/// </summary>
public sealed class Game205Scene() : ChallengeScene(205, Setting.Savanna, new LetterSounds(level: 2))
{
    private const float Waterline = -1.7f;
    private const float AnswerSize = 1.5f;
    /// <summary>
    /// The near water at 15 is drawn over the hippos at 2 and 3, so it hides what has sunk. Ripples
    /// at 16 and bubbles at 17 lie on top of it.
    /// </summary>
    private const int WaterOrder = 15;

    /// <summary>From where a hippo went under to the bubble that it leaves.</summary>
    private static readonly Vector2 Afloat = new(0, -0.9f);

    /// <summary>
    /// Where the flamingos come to drink, on the far shore between the hippos and to their right. On the left the host
    /// speaks.
    /// </summary>
    private static readonly float[] Shore = [4.75f, -1.65f, 1.65f, 5.55f, 6.35f];

    public override Sprite Icon => Pictures.Hippo;

    protected override Line Story =>
        new("These hippos have letters in their mouths!", "¡Estos hipopótamos tienen letras en la boca!");

    protected override void Build(Stage stage)
    {
        stage.ShowsExamples();
        stage.NeverFadesOptions();
        // Only a wrong letter turns pale, while the host speaks of it.
        stage.Effects.shouldWrongAnswerFade = true;
        stage.EndsWith(Kept.Answers);
        stage.Prop(HippoArt.WaterHole(nearOnly: false), new Vector2(0, Waterline), order: -12);
        stage.Prop(HippoArt.WaterHole(nearOnly: true), new Vector2(0, Waterline), order: WaterOrder);
        var places = Layout.Row(Waterline, width: 3 * HippoArt.Step / Screen.PixelsPerUnit).Places(3, 0);
        var hippos = Array.ConvertAll(places, at => Hippo(stage, at));
        var game = stage.Controller(
            new Game205_ChallengeController
            {
                WaterRipples = Array.ConvertAll(
                    places,
                    at => stage.Prop(HippoArt.Ripple, at, order: WaterOrder + 1).Animated(HippoArt.Spreading)
                ),
                HipppoWaterIn = Sounds.Splash,
                HippoWaterOut = Sounds.Bubbles,
                HippoMouthOpen = Sounds.Boing,
            }
        );
        stage.DealsOnto(hippos, letter => Holders.Plate.With(letter.Picture).Fitted(AnswerSize, AnswerSize));
        foreach (var round in stage.Rounds)
        {
            // Rising takes 0.8 seconds, or 0.89 at the slowest speed the controller picks, so this
            // wait leaves time for it before the first mouth opens.
            round.Question.Before.Wait(0.9);
            foreach (var hippo in round.Options)
            {
                var answer = hippo.Object.Part(HippoArt.AnswerPath);
                hippo.Data.overrideFadingSprites = [answer];
                // The same plate serves in later rounds too, so each round puts its own letter on
                // it and undoes the paleness that a wrong tap left.
                round.Prepare(() => (answer.Picture().Sprite, answer.Picture().Alpha) = (hippo.Data.optionSprite, 1));
                round.Question.Before.Signal(game.TriggerHippoOptions).Wait(0.5);
            }
            var found = stage
                .Prop(
                    Holders.Bubble.With(round.Right.Choice.Picture),
                    round.Right.Object.Position + Afloat,
                    size: 2.2f,
                    round.Group,
                    order: WaterOrder + 2
                )
                .Hidden();
            round.Correct.Before.Show(found).Play(found, Motions.PopIn);
            round.Correct.After.Effect(Fx.Pop, found).Sound(Sounds.Pop).Hide(found);
            var afloat = stage
                .Prop(
                    Holders.Bubble.With(round.Right.Choice.Picture),
                    new Vector2(stage.InRow(round, 1.75f), -3.3f),
                    size: 1.6f,
                    order: WaterOrder + 2
                )
                .Hidden();
            stage.Ending.Before.Enters(afloat);
        }
        // Shore has places for round indexes 0 to 4, so more rounds need more places. Order -10
        // puts the birds before the far water at -12 and behind the hippos.
        stage.Earns(
            round =>
                stage
                    .Standing(Pictures.Flamingo, new Vector2(Shore[round.Index], 0.25f), size: 1.05f, order: -10)
                    .Animated(Motions.Breathe),
            Sounds.Splash
        );
        // Rise starts from under the water and keeps the answer at scale zero, so the hippos come
        // up with closed mouths and no letter.
        foreach (var hippo in hippos)
            stage.Ending.Before.Trigger(hippo, Game205_ChallengeController.Rise);
    }

    private static SceneObject Hippo(Stage stage, Vector2 at)
    {
        var hippo = new SceneObject("Place of a hippo", stage.Play) { Position = at };
        // The clips move this body and not its parent, and the answer hangs on the body so that it
        // travels along.
        var body = stage.Prop(HippoArt.Closed, at, parent: hippo, order: 2);
        var answer = stage.Prop(Holders.Plate, at + HippoArt.ToMouth, AnswerSize, body, order: 3);
        (body.Name, answer.Name) = (HippoArt.BodyName, HippoArt.AnswerName);
        // The tap area stays in place while the body moves: 1.3 to either side, and from the
        // waterline up to 3.2 above it.
        hippo.Add(new BoxCollider { Size = new(2.6f, 3.2f), Offset = new(0, 1.6f) });
        hippo.Add(new Animator { States = HippoArt.Moves, BlendTime = 0.01f });
        hippo.Add(new Game205_InteractionManager());
        return hippo;
    }
}
