namespace Tembra.Games.Guided.Game180;

/// <summary>In the orchard, the child tells what comes first, and it goes into the storybook that an owl is writing.</summary>
public sealed class Game180Scene() : GuidedScene(180, Setting.Orchard, new FirstAndNext(level: 2))
{
    public override Sprite Icon => Pictures.Owl;
    protected override Line Story =>
        new(
            "The owl is writing a book about how things begin!",
            "¡El búho escribe un libro sobre cómo empiezan las cosas!"
        );

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(stage.Furniture.Table(440, 110).WithPivot(0.5f, 0.93f), new Vector2(0, -2.6f), order: -8);
        var book = stage.Standing(Pictures.OpenBook, new Vector2(-0.7f, -2.75f), size: 2.6f);
        var owl = stage.Standing(Pictures.Owl, new Vector2(1.6f, -2.6f), size: 2).Animated(Motions.Breathe);
        var page = new Delivery(stage);
        var game = stage.Controller(new GP_Game_180_ChallengeController { birdOption = page.Load });
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Frame,
                Layout = Layout.Branch(y: 3.5f),
                Motion = Motions.Sway,
                Children = OptionStyle.Cards,
            }
        );
        stage.RevealOptions = game.FadeInaAllOptions;
        page.Feeds(book, game.DeactivateCorrectOption, Sounds.PageTurn);
        stage.Every(round => round.Correct.After).Play(owl, Motions.Wobble).Sound(Sounds.Hoot).Wait(0.7);
        stage.Intro.After.Signal(game.ChangeMouthResolver);
        stage.Ending.Before.Signal(game.EndGameMouthResolver);
    }
}
