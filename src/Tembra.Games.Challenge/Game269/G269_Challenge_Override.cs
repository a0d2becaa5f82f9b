namespace Tembra.Games.Challenge.Game269;

/// <summary>
/// The monsters take no touch from the end of the intro until the first challenge has been answered or skipped.
/// </summary>
public sealed class G269_Challenge_Override : ChallengeController
{
    private const double StepBackDelay = 1;

    public required SceneObject[] monsters;

    public override void IntroFinished()
    {
        MonsterCollider(false);
        base.IntroFinished();
    }

    public override void SkipAnimFinished()
    {
        if (ChallengeId == 1)
            MonsterCollider(true);
        base.SkipAnimFinished();
    }

    public void MonsterCollider(bool isColliderOn) =>
        Array.ForEach(monsters, monster => monster.Require<Collider>().Enabled = isColliderOn);

    /// <summary>
    /// A monster stands for the guess in its bubble. It only giggles when there is nothing to answer.
    /// </summary>
    public void TapMonster(int place)
    {
        if (ChallengeId > 0 && !challengeCompleted)
        {
            if (StaticGameValues.CanClickGameOptions)
                OptionObject(place).Require<InteractionManager>().Tap();
            return;
        }
        Fx.Hearts.PlayAt(monsters[place].Position + Vector2.UnitY);
        audioManagerInstance.PlayAudioClip(Sounds.Giggle);
    }

    /// <summary>Puts the second monster behind the crowd, once it has had time to climb onto the stage.</summary>
    public void ChangeSortGrpOrder() =>
        StartRoutine(async () =>
        {
            await Wait.RealSeconds(StepBackDelay);
            monsters[1].Require<SortingGroup>().Order = 0;
        });

    protected override void OnAnswer(Answer answer)
    {
        if (answer.Challenge == 1)
            MonsterCollider(true);
    }
}
