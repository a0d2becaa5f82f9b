namespace Tembra.Games.Named.Game201;

/// <summary>
/// The television has mixed its shows up. On each channel the child taps the two things that belong there.
/// </summary>
public sealed class Game201Scene() : ChallengeScene(201, Setting.Playroom, new TvShows())
{
    private static readonly Vector2 Middle = new(-0.6f, 0.3f);
    private static readonly Vector2 Dial = Middle + new Vector2(4, 0.45f);

    public override Sprite Icon => Pictures.Television;

    protected override Line Story =>
        new("Oh no! The TV has mixed up all its shows!", "¡Ay, no! ¡La tele mezcló todos sus programas!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new TvScreenGameScript { promptTimeAfterWrongAttempt = stage.Each(round => round.FailedPrompt.Start) }
        );
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.Options(
            new()
            {
                Count = 4,
                IsBare = true,
                Size = new Vector2(1.95f),
                Layout = Layout.Grid(2, Bounds.Around(Middle, new Vector2(5.6f, 4.6f))),
                Mark = Beside,
                Input = () => new TvPicture(),
            }
        );
        BuildTelevision(stage);

        stage.Every(round => round.Correct.After).Signal(game.TvScreenCorrectOpFadeOut).Wait(0.3);
        stage.Every(round => round.FailedPrompt.Before).Signal(game.FadeInAllOptionSprites);
        foreach (var option in stage.Rounds.SelectMany(round => round.Options).Where(option => !option.IsRight))
            option.Feedback.End = game.Game201PromptAfterWrongAttempt;
    }

    /// <summary>
    /// A star that covers nothing of the picture, however that fills its corners, and stays away from the next one.
    /// </summary>
    private static Sprite Beside(Vector2 picture)
    {
        const float Size = 0.6f;
        var pivot = new Vector2(0.5f) - new Vector2(picture.X / 2 + 0.15f, 0.5f) / Size;
        return Controls.GoldStar.Fitted(Size, Size).WithPivot(pivot.X, pivot.Y);
    }

    private static void BuildTelevision(Stage stage)
    {
        stage.Prop(Gadgets.Television, Middle, order: -13);
        // Between the shows, and for the farewell.
        stage.Prop(TvArt.Studio(0), Middle, order: -12);
        var knob = stage.Prop(TvArt.Knob, Dial, order: -11);
        var snow = stage.Prop(TvArt.Snow, Middle, order: 30);
        foreach (var round in stage.Rounds)
        {
            stage.Prop(TvArt.Studio(round.Number), Middle, parent: round.Group, order: -11);
            stage.Prop(Lettering.Of(round.Number), Dial + new Vector2(0, 1.38f), size: 1, round.Group, order: -11);
            round.Prepare(() =>
            {
                snow.Opacity = 1;
                knob.RotateTo(-60 * round.Number, 0.3);
            });
            round.Question.Before.Sound(Sounds.Click).Wait(0.4).Fade(snow, 0).Wait(0.3);
        }

        // The stars of all shows, each pair one above the other.
        foreach (var row in (int[])[0, 1])
            stage.Exhibits(
                stage.Each(round => round.Lesson.Right[row].Picture),
                Middle + Vector2.UnitY * (0.75f - 1.5f * row),
                step: 1.2f
            );
    }
}
