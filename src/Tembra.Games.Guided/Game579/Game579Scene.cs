using Tembra.Games.Sets.Skies;

namespace Tembra.Games.Guided.Game579;

/// <summary>In the city, the weather keeps changing over a visitor from space, and the child finds what it needs.</summary>
public sealed class Game579Scene() : GuidedScene(579, Setting.City, new ReadyForWeather(level: 1))
{
    public override Sprite Icon => Pictures.Umbrella;

    protected override Line Story =>
        new("Our visitor from space has never seen weather!", "¡Nuestro visitante del espacio no conoce el clima!");

    protected override void Build(Stage stage)
    {
        var (weather, weathers) = stage.SharedSubjects(
            new()
            {
                IsBare = true,
                Area = Bounds.Around(new Vector2(0, 3.25f), new Vector2(2.8f)),
                Motion = Motions.Bob,
            }
        )[0];
        weather.Alpha = 0;
        var game = stage.Controller(
            new Override_GP_Game_579_ChallengeController { middleSR = weather, middleSprites = weathers }
        );
        stage.FramedOptions(
            game,
            FrameShapes.Signpost,
            new()
            {
                Count = 2,
                Size = new(3.4f),
                Layout = Layout.At(new(-3.4f, -3.5f), new(3.4f, -3.5f)) with { Anchor = 0 },
            }
        );
        stage.RevealsAndHints(game);
        stage.Every(round => round.Question.Before).Wait(0.4).Signal(game.FadeInMiddleImage);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutMiddleImage);

        var visitor = stage
            .Prop(Monsters.Of(Hue.Purple, hasHorns: false), new Vector2(0, -3.3f))
            .Animated(Motions.Breathe);
        foreach (var round in stage.Rounds)
        {
            stage.CloudsOver(round, round.Lesson.Shown[0]);
            var held = stage
                .Prop(round.Right.Choice.Picture, new Vector2(1.5f, -0.8f), size: 1.5f, round.Group, order: 30)
                .Hidden();
            round
                .Correct.Before.Show(held)
                .Play(held, Motions.PopIn)
                .Play(visitor, Motions.Squash)
                .Sound(Sounds.Giggle);
        }
    }
}
