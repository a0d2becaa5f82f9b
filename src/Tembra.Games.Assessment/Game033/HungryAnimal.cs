namespace Tembra.Games.Assessment.Game033;

/// <summary>
/// The animal in the photo, which a child may as well carry to its food. There it stays until the host has finished, and
/// then that is her answer. Let go anywhere else, it returns.
/// </summary>
public sealed class HungryAnimal(EE_Game_033_PhotoPrompt photo) : Component
{
    private const double MoveTime = 0.3;

    /// <summary>In seconds. Who feeds it long before she has heard the question only plays.</summary>
    private const double LastWords = 4;

    /// <summary>In front of all plates.</summary>
    private const int InHand = 30;

    /// <summary>From the middle of a plate. It sits behind that.</summary>
    private static readonly Vector2 AtTable = new(0, 1.5f);

    private ChallengeController challengeControllerInstance = null!;
    private Vector2 home;
    private Vector2 grip;
    private InteractionManager? food;
    private double fedAt;

    /// <summary>The last round whose question the child has heard to its end.</summary>
    private int asked;

    /// <summary>It was fed before that. Nobody is wrong who has not heard the question.</summary>
    private bool isEarly;

    /// <summary>The answer that also grows where it is let go, if any.</summary>
    public Func<SceneObject?> Pasture { get; set; } = () => null;

    private IGameCourse Course => challengeControllerInstance;

    /// <summary>For the next photo.</summary>
    public void BringBack()
    {
        food = null;
        Sit(home);
    }

    protected override void OnCreate() =>
        (challengeControllerInstance, home) = (World.Find<ChallengeController>()!, Owner.Position);

    protected override void OnPress()
    {
        if (food is null)
            photo.Tap();
        if (Course.IsChallengeOver)
            return;
        (grip, IsInHand) = (Pointer.Position - Owner.Position, true);
        Owner.Picture().Order = InHand;
    }

    protected override void OnDrag()
    {
        if (!IsInHand)
            return;
        StaticGameValues.StampTouch();
        Owner.Position = Pointer.Position - grip;
    }

    protected override void OnRelease()
    {
        if (!IsInHand)
            return;
        IsInHand = false;
        (fedAt, isEarly) = (Clock.Time, asked != challengeControllerInstance.ChallengeId);
        var plate = Pointer.IsTap ? food?.Owner : Course.Answers.FirstOrDefault(IsReached);
        var grass = Pointer.IsTap ? null : Pasture();
        food = (plate ?? grass)?.Get<InteractionManager>();
        if (plate is not null)
            Sit(plate.Position + AtTable);
        else if (grass is null)
            Sit(home);
    }

    protected override void OnCancel()
    {
        if (IsInHand)
            (IsInHand, Owner.Picture().Order) = (false, 0);
    }

    protected override void OnUpdate()
    {
        if (Course.AwaitsAnswer)
            asked = challengeControllerInstance.ChallengeId;
        if (food is null || IsInHand)
            return;
        var isOtherTouched = Pointer.WentDown && Course.Answers.Any(answer => answer == Pointer.LastTarget);
        if (isOtherTouched || Course.IsChallengeOver || Clock.Time - fedAt > LastWords)
            BringBack();
        else if (!Course.AwaitsAnswer)
            return;
        else if (isEarly && !IsRight(food))
            BringBack();
        else
        {
            var answer = food;
            food = null;
            answer.Tap();
        }
    }

    private bool IsRight(InteractionManager plate) =>
        challengeControllerInstance.Options.Any(option => option.IsCorrect && option.interactionObject == plate.Owner);

    private void Sit(Vector2 place)
    {
        Owner.Picture().Order = 0;
        Owner.MoveTo(place, MoveTime);
    }

    private static bool IsReached(SceneObject plate) =>
        plate.IsActive && plate.Get<HitArea>()?.Contains(Pointer.Position) == true;
}
