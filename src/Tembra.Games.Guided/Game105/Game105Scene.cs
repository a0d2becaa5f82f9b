using Tembra.Games.Sets.TwoSides;

namespace Tembra.Games.Guided.Game105;

/// <summary>In the park, the child brings people what they need, and the faces on two signs cheer up.</summary>
public sealed class Game105Scene() : GuidedScene(105, Setting.Park, new Helping(level: 1))
{
    private static readonly Vector2 Friend = new(0, 2);

    protected override Line Story => new("Helping makes everybody happier!", "¡Ayudar nos alegra a todos!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(
            new()
            {
                On = Holders.Bubble,
                Area = Bounds.Around(Friend, new Vector2(3.6f)),
                Motion = Motions.Bob,
            }
        );
        var delivery = new Delivery(stage);
        var game = stage.Controller(
            new GP_Game_105_Challengecontroller
            {
                leftObj = Mood(stage, -3.9f, Pictures.SadFace, Pictures.CalmFace, Pictures.HappyFace),
                rightObj = Mood(stage, 3.9f, Pictures.WorriedFace, Pictures.CalmFace, Pictures.ExcitedFace),
                birdOption = delivery.Load,
            }
        );
        stage.Options(
            new()
            {
                Size = new(2.3f),
                Layout = Layout.Ground(y: -3.8f, width: 8.4f),
                Children = OptionStyle.Cards,
            }
        );
        foreach (var round in stage.Rounds)
            delivery
                .Sends(round, game.DeactivateCorrectOption, Friend, size: 1)
                .Effect(Fx.Hearts, Friend, 1.5f)
                .Wait(0.6);
    }

    private static SceneObject Mood(Stage stage, float x, params Sprite[] faces) =>
        stage.Side(
            new Vector2(x, -1.3f),
            (Holders.Sign(), 2.8f),
            rise: 1.15f,
            [.. faces.Select(face => (face, 1.35f))]
        );
}
