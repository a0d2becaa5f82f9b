namespace Tembra.Games.Challenge.Game503;

/// <summary>
/// In the workshop, an everyday thing shows in the porthole, and the child taps the solid that it is shaped like.
/// </summary>
public sealed class Game503Scene() : ChallengeScene(503, Setting.LunarWorkshop, new ShapesAroundUs(level: 3))
{
    protected override Line Story =>
        new("Look what is floating around in here!", "¡Mira lo que anda flotando por aquí!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_503_ChallangeController { sparkleObject = Fx.Twinkle.CreateHidden().Owner });
        stage.Subjects(
            new()
            {
                On = Holders.Bubble,
                Area = Bounds.Around(new(0, 2.5f), new(3.2f)),
                Motion = Motions.Bob,
            }
        );
        // Behind each thing is the solid that it is shaped like.
        foreach (var round in stage.Rounds)
            stage.Reunites(
                [round.Lesson.Right[0].Picture],
                level: 0.15f,
                size: 1.3f,
                middle: stage.InRow(round, step: 2)
            );
        stage.Reunites(stage.Each(round => round.Lesson.Shown[0]), level: -2.2f, size: 1.8f, step: 2);
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(2.1f),
                Layout = Layout.Table(-2.2f),
            }
        );
    }
}
