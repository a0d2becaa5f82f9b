/*
 * Stages the rounds around one bear, which is shared by them all and moved as each round needs. A
 * round with a story gets a speech bubble in its own group, and the bear steps aside for it. A
 * right answer sends hearts over the bear, and the ending brings it back to the middle.
 */
namespace Tembra.Games.Challenge.Game123;

/// <summary>
/// In the meadow, the child finds feelings on balloons, and a teddy bear with a swelling heart tells stories of them.
/// </summary>
public sealed class Game123Scene() : ChallengeScene(123, Setting.Meadow, new Feelings(level: 2))
{
    protected override Line Story => new("These balloons all have feelings!", "¡Estos globos tienen sentimientos!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_123_ChallengeOverride());
        stage.Options(
            new()
            {
                OnHue = Holders.Balloon,
                Size = new(2.9f, 4),
                Layout = Layout.Arc(y: 0.8f, rise: 0.7f),
                Motion = Motions.Bob,
                Mark = Marks.Star,
            }
        );
        var bear = stage.Standing(Pictures.TeddyBear, new Vector2(0, -3.8f), size: 1.9f);
        var heart = stage.Prop(Pictures.Heart, bear.Position + Vector2.UnitY * 0.65f, size: 1.2f, bear, order: 1);
        stage.Grows(heart, Sounds.Giggle);
        foreach (var round in stage.Rounds)
        {
            var story = round.Lesson.Told;
            // The place is set anew for each round, as the bear keeps the one from the round
            // before. With a story it stands at -2.3, left of the bubble at 0.7, and without one
            // at 0.
            round.Prepare(() => bear.Position = bear.Position with { X = story is null ? 0 : -2.3f });
            if (story is not null)
                stage.Prop(Holders.SpeechBubble.With(story), new Vector2(0.7f, -2.5f), size: 3.4f, round.Group);
        }

        var overhead = new SceneObject("Over its head", bear) { LocalPosition = Vector2.UnitY * 2 };
        stage.Every(round => round.Correct.Before).Effect(Fx.Hearts, overhead);
        stage.Ending.Before.Move(bear, bear.Position with { X = 0 }, seconds: 0.5, hop: 0.4f);
        stage.Reunites(round => round.Answer, level: 0.2f, step: 2, size: 2.6f);
    }
}
