/*
 * Stages a search among six bubbles for every picture of the shape in a crystal ball. The ball
 * itself is a fixed prop, and the changing picture, the wish, lies over it at the same point and
 * size. The controller swaps and fades that wish, while the scene's timeline decides when it
 * appears before a question and goes after a right answer. Finds are exhibited in two rows, and a
 * rainbow takes the wish's place at the ending.
 */
namespace Tembra.Games.Challenge.Game582;

/// <summary>
/// In the magical forest, the fairy's crystal ball shows a shape, and the child finds it in three of her bubbles.
/// </summary>
public sealed class Game582Scene() : ChallengeScene(582, Setting.MagicalForest, new AllOfAShape(level: 3))
{
    private static readonly Vector2 Ball = new(0, -1.6f);

    public override Sprite Icon => Actor.Fairy.Portrait;
    protected override Line Story =>
        new("What does the fairy see in her crystal ball?", "¿Qué ve el hada en su bola de cristal?");

    /// <summary>Crystal balls and bubbles are all circles themselves.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Right[0].Value.Equals(Shapes.Circle);

    protected override void Build(Stage stage)
    {
        // One picture per round, in round order, because the controller picks by challenge number
        // minus one. Each is fitted to 3.4 by 3.4, the size of the ball it covers.
        var wishes = stage.Each(round =>
            FrameProps.Globe(Hue.Purple).With(round.Lesson.Right[0].Picture.Silhouette(Palette.Gray)).Fitted(3.4f, 3.4f)
        );
        var ball = stage.Prop(FrameProps.Globe(Hue.Purple).Sprite, Ball, size: 3.4f, order: -2);
        // Starts unseen, so that the first question's signal has something to fade in.
        var wish = stage.Prop(wishes[0], Ball).Unseen();
        var game = stage.Controller(new Game_582_ChallenegController { middleObj = wish, midlSprite = wishes });
        stage.RevealOptions = game.FadeInOptions;
        stage.Options(
            new()
            {
                Count = 6,
                On = Holders.Bubble,
                Size = new(2.1f),
                Layout = Layout.At(
                    new(-4.1f, -1.8f),
                    new(-3.8f, 0.9f),
                    new(-1.3f, 2.5f),
                    new(1.3f, 2.5f),
                    new(3.8f, 0.9f),
                    new(4.1f, -1.8f)
                ),
                Motion = Motions.Bob,
                Mark = Marks.Star,
            }
        );

        var fairy = stage
            .Prop(Actor.Fairy.Portrait, new Vector2(-2.05f, 0.3f), size: 1.4f, order: 1)
            .Animated(Motions.Bob);
        stage.Every(round => round.Question.Before).Signal(() => game.fadeInObj(wish), "show the wish");
        stage
            .Every(round => round.Correct.Before)
            .Play(fairy, Motions.Spin)
            .Effect(Fx.StarBurst, ball)
            .Sound(Sounds.Magic);
        stage.Every(round => round.Correct.After).Signal(() => game.Fade(wish, 0), "the wish is granted");

        // One entry per round. The first three go in the row at height 3.2 and the rest in the row
        // at height 2, so the slices need at least three rounds.
        var found = stage.Each(round => round.Answers);
        stage.Exhibits(found[..3], new Vector2(0, 3.2f), step: 3.3f);
        stage.Exhibits(found[3..], new Vector2(0, 2), step: 3.3f);
        var rainbow = FrameProps.Globe(Hue.Purple).With(Pictures.Rainbow).Fitted(3.4f, 3.4f);
        stage.Ending.Before.Show(stage.Prop(rainbow, Ball).Hidden()).Sound(Sounds.Magic);
    }
}
