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

    /// <summary>
    /// The game has waited without a word for as long as for an idle child, whatever has been touched meanwhile.
    /// </summary>
    bool HasLongBeenSilent { get; }

    void PlayHostPrompt();

    /// <summary>Asks a child who has touched things to no purpose again, as it asks an idle one.</summary>
    void AskAgain();

    void Celebrate();
}
