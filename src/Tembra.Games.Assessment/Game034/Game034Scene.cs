/*
 * Sets up a game of choosing among signposts, with the pictures of the question above them. The
 * controller gets the guest's mouth for the opening and closing and the host's for the questions.
 */
namespace Tembra.Games.Assessment.Game034;

/// <summary>In the city, Wrenli wants to meet the helpers, and the child tells whose job something is.</summary>
public sealed class Game034Scene() : CheckUpScene(34, Setting.City, new CommunityHelpers(level: 1))
{
    protected override Line Story => new("I am new here!", "¡Ahora vivo aquí!");

    protected override void Build(Stage stage)
    {
        var pictures = stage.Subjects(new() { Area = new Bounds(new(-2.2f, 0.6f), new(2.2f, 4)) });
        // Needs the pictures from stage.Subjects: index 1 is the second round, the one in which
        // the controller plays opp2Sparkle instead of sparkle.
        stage.Controller(
            new EE_Game_034_ChallengeController
            {
                sparkle = Fx.Sparkle.Create(),
                opp2Sparkle = Fx.Twinkle.Create(pictures[1][0].Owner),
                _startMouthSprite = stage.Cast.Guest.Mouth,
                _mouthSprite = stage.Cast.Host.Mouth,
            }
        );
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Signpost,
                Size = new(2.7f, 3.2f),
                Layout = Layout.Ground(-3.9f),
            }
        );
        stage.Reunites(round => round.Answer, level: -3.8f, size: 2.4f);
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = true;
    }
}
