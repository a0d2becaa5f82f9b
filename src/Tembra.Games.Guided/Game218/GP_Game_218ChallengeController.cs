namespace Tembra.Games.Guided.Game218;

/// <summary>A row of sockets in the order of filling. Each loose object has the name of its socket's entry.</summary>
/// <param name="options">What shows in each socket once it is filled.</param>
/// <param name="sprites">The outlines of the empty sockets.</param>
public sealed record OptionsContainer(SceneObject[] options, SceneObject[] scatteredOptions, SpriteRenderer[] sprites)
{
    public readonly bool[] isCorrectlyPlaced = new bool[options.Length];

    public void Fill(int socket) => (isCorrectlyPlaced[socket], sprites[socket].Alpha) = (true, 0);
}

/// <summary>
/// Objects go into sockets, each into its own. Challenge 2 goes on in the row that challenge 1 has begun.
/// </summary>
public sealed class GP_Game_218ChallengeController : ChallengeController
{
    public required OptionsContainer opportunityTwoOptions;
    public required OptionsContainer opportunityThreeOptions;
    public required AudioClip socketAudio;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.Counted,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
            GivesUpOnDrops = true,
            FliesToTarget = false,
        };

    protected override double WrongDropDelay => 0;

    private OptionsContainer Container => ChallengeId == 3 ? opportunityThreeOptions : opportunityTwoOptions;

    /// <summary>
    /// Fills the socket of the object of that name, if it is the next one, or the one over which it was let go.
    /// </summary>
    public bool CheckForAnswer(string name, Vector2 place)
    {
        var free = Container.options.Index().Where(socket => !Container.isCorrectlyPlaced[socket.Index]).ToList();
        var own = free.FindIndex(socket => socket.Item.Name == name);
        if (own < 0 || (own > 0 && free[own] != free.MinBy(socket => Vector2.Distance(socket.Item.Position, place))))
            return false;
        Container.Fill(free[own].Index);
        return true;
    }

    public void HideOptions() => Array.ForEach(Container.options, placed => placed.Active = false);

    public void PlayCorrectAnswerAudio() => audioManagerInstance.PlaySfxAudios(true);

    /// <summary>The third mistake is recorded only as the challenge being given up.</summary>
    public override void RecordAnswer(Answer answer)
    {
        if (!GivesUp)
            base.RecordAnswer(answer);
    }

    protected override Answer DropAnswer(int index, SceneObject? zone)
    {
        var answer = base.DropAnswer(index, zone);
        return answer with
        {
            IsCorrect = answer.Target is not null && CheckForAnswer(answer.Object.Name, answer.Object.Position),
        };
    }

    protected override void PlayCorrectSound(Answer answer) => audioManagerInstance.PlayAudioClip(socketAudio);

    protected override Task FollowUpDrop(Answer answer)
    {
        if (challengeCompleted)
            return base.FollowUpDrop(answer);
        AcceptOptionInput();
        return Task.CompletedTask;
    }

    /// <summary>The sockets count as filled too, or the next challenge would wait for objects that are gone.</summary>
    protected override Task ShowAnswer()
    {
        foreach (var (socket, loose) in Container.scatteredOptions.Index().Where(entry => entry.Item.IsActive))
        {
            Container.Fill(socket);
            MoveObjectAfterSkip(loose, Container.options[socket]);
        }
        return WaitForSecondAsync(FadeSpeed);
    }

    protected override double WrongDropTime(Answer answer) => Times.challangeFailedPromptTime;

    private static void MoveObjectAfterSkip(SceneObject objToMove, SceneObject objToEnable) =>
        TransformAnimation.Fly(
            objToMove,
            objToEnable.Position,
            withScaling: false,
            _ => (objToMove.Active, objToEnable.Active) = (false, true)
        );
}
