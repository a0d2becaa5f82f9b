using Tembra.Art.Backdrops.Scenery;
using Tembra.Games.Mechanics.Flight;

namespace Tembra.Games.Challenge.Game395;

/// <summary>Neighbours come out of a cottage by the park. The child brings each what they need, and a flower opens for every kindness.</summary>
public sealed class Game395Scene() : ChallengeScene(395, Setting.Park, new Helping(level: 2))
{
    private static readonly Vector2 Plot = new(-1.5f, -0.9f);
    private static readonly Vector2 Doorstep = new(3.1f, -1.1f);

    private static readonly Thing[] Flowers =
    [
        Pictures.Tulip,
        Pictures.Daisy,
        Pictures.Sunflower,
        Pictures.Rose,
        Pictures.Tulip,
    ];

    protected override Line Story => new("Our neighbors could use some help!", "¡Nuestros vecinos necesitan ayuda!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_395_ChallengeController
            {
                optionScaleSpeed = 0.4f,
                particleSparkal = Fx.Twinkle.CreateHidden().Owner,
                skipAudio = Sounds.Whoosh,
            }
        );
        stage.Rules.shouldSkipAfter3WrongAns = true;
        stage.ClearsForEnding = false;
        stage.Prop(Buildings.Cottage, Plot, order: -14);
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Present,
                Size = new(2.2f, 2.4f),
                Layout = Layout.Ground(-3.85f),
            }
        );

        stage.Every(round => round.Prompt.Before).Signal(game.SetVariablesForPrompt);
        foreach (var round in stage.Rounds)
        {
            var neighbour = stage.Standing(round.Lesson.Shown[0], Doorstep, size: 2.8f, round.Group, order: -4);
            round.Question.Before.Play(neighbour, Motions.PopIn);
            stage.Toss(round.Correct.Before, round.Right, Doorstep + new Vector2(1.7f, 0.8f), size: 1.5f, round.Group);
            round
                .Correct.Before.Wait(Tossing.Time)
                .Play(neighbour, Motions.Wobble)
                .Effect(Fx.Hearts, Doorstep + 1.5f * Vector2.UnitY);
        }
        stage.Earns(
            round =>
                stage.Standing(
                    Flowers[round.Index],
                    Plot + new Vector2(0.62f * round.Index - 2.1f, -0.15f),
                    size: 0.8f,
                    order: -8
                ),
            Sounds.Giggle
        );
        stage.Ending.After.Signal(game.EndGameAvatarCelebration).Wait(1);
    }
}
