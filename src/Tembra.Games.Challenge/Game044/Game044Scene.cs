using Tembra.Games.Sets.Monster;

namespace Tembra.Games.Challenge.Game044;

/// <summary>
/// In the classroom, the child measures toys with cubes and feeds the monster the stone with their height.
/// </summary>
public sealed class Game044Scene() : ChallengeScene(44, Setting.Classroom.Without("whiteboard"), new HowTall(level: 2))
{
    protected override Character Host => Character.Borro;

    protected override Line Story =>
        new("Our class monster eats number stones!", "¡El monstruo de la clase come piedras con números!");

    protected override void Build(Stage stage)
    {
        stage.FeedsMonster(new Game_044_2A_Override(), Hue.Purple);
        stage.Reunites(round => round.Lesson.Shown[0], level: -3.5f, size: 1.85f, isToScale: true);
    }
}
