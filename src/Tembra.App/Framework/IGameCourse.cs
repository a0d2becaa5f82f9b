namespace Tembra.App.Framework;

/// <summary>Whatever leads a game through its questions: a challenge controller, or a game's own loop.</summary>
public interface IGameCourse
{
    /// <summary>The current challenge, counted from 1; 0 during the intro.</summary>
    int ChallengeId { get; }

    /// <summary>The number under which the challenge is recorded; 0 for one that never is.</summary>
    int QuestionId { get; }

    /// <summary>The game stands still for the child's answer.</summary>
    bool AwaitsAnswer { get; }

    /// <summary>The current challenge has been answered or given up.</summary>
    bool IsChallengeOver { get; }

    /// <summary>The things among which the child chooses now.</summary>
    IEnumerable<SceneObject> Answers { get; }

    void PlayHostPrompt();

    void Celebrate();
}
