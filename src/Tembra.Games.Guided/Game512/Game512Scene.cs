namespace Tembra.Games.Guided.Game512;

/// <summary>
/// On the ice, a penguin shows its catch, and the child finds both blocks that say how many fish that is.
/// </summary>
public sealed class Game512Scene() : GuidedScene(512, Setting.Ice, new TwoWaysToShow(level: 2))
{
    private const float MiddleScale = 1.75f;
    private static readonly Vector2 Middle = new(0, 0.5f);

    public override Sprite Icon => Pictures.Penguin;

    protected override Line Story => new("The penguin has been fishing!", "¡El pingüino salió a pescar!");

    /// <summary>The fish themselves are a third picture of their number, and no answer.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = new(
                "Find the two boxes that say how many fish there are.",
                "Busca las dos cajas que dicen cuántos peces hay."
            ),
        };

    protected override void Build(Stage stage)
    {
        var frame = new SceneObject("Middle frame", stage.Play) { Position = Middle, Scale = new(MiddleScale) };
        var game = stage.Controller(
            new Override_GP_Game_512_ChallengeController { _middleFrameSR = frame.Add(new SpriteRenderer()) }
        );
        stage.Prop(Props.Shadow(170), Middle with { Y = -1 }, parent: frame, order: -2);
        stage.Ending.Before.Fade(frame, 0);
        stage.FramedOptions(game, FrameProps.Crate, new() { Count = 4, Layout = Layout.Ground(-3.7f) });
        stage.RevealsAndHints(game);
        foreach (var round in stage.Rounds)
            stage.Prop(Catch(round).Fitted(3.2f, 2.9f), Middle, parent: round.Group, order: 1);
        // Each catch stands on the two boxes that say how many fish it is.
        Func<StagedRound, Sprite>[] storeys =
        [
            round => round.Lesson.Right[1].Picture,
            round => round.Lesson.Right[0].Picture,
            Catch,
        ];
        foreach (var (storey, picture) in storeys.Index())
            stage.Reunites(
                round => FrameProps.Crate(Frames.HueOf(stage, round)).With(picture(round)),
                level: -3.7f + 1.15f * storey,
                step: 1.55f,
                size: 1.2f,
                middle: -0.9f
            );

        // The demonstration has answered one of the two by itself.
        var first = stage.Rounds[0];
        var other = Enumerable
            .Range(0, first.Options.Count)
            .First(place => first.Options[place].IsRight && place != game.PlayRules.DemoOption);
        first.Correct.Before.Wait(0.4).Signal(() => game.CheckForCorrectAnswer(other), "answer the other one");

        stage.Travels(
            stage.Standing(Pictures.Penguin, new Vector2(4.8f, -1.2f), size: 1.6f),
            new Vector2(3.5f, -1.2f),
            Sounds.SlideDown
        );
    }

    private static Sprite Catch(StagedRound round) => Groups.Of(Pictures.Fish, (int)round.Lesson.Right[0].Value);
}
