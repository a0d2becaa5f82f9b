using System.Globalization;

namespace Tembra.App.Framework.Progress;

/// <summary>
/// A touch, in stage pixels from the bottom left. A key press that counts as a touch carries the zero position.
/// </summary>
public readonly record struct EventParam(Vector2 touchPosition);

/// <summary>
/// Announces every touch of a game scene by name, and adds it to the scene's progress record. A finger that keeps still
/// says nothing, so that a game is left also when only something lies on the screen.
/// </summary>
public sealed class GameInputController : Component
{
    public const string TouchBegan = "TouchBegan";
    public const string TouchMoved = "TouchMoved";
    public const string TouchEnded = "TouchEnded";

    /// <summary>The name under which every touch is announced again as a record.</summary>
    public const string GeneralEvent = "GeneralEvent";

    private static GameInputController? inputController;

    private readonly Dictionary<string, Action<EventNameValues>?> eventDictionary = [];
    private readonly Dictionary<string, Action<EventParam>?> eventParamDictionary = [];
    private GameProgressData? gameProgressData;
    private Vector2 lastPlace;

    public static void StartListening(string eventName, Action<EventNameValues> listener) =>
        Add(inputController?.eventDictionary, eventName, listener);

    public static void StartListening(string eventName, Action<EventParam> listener) =>
        Add(inputController?.eventParamDictionary, eventName, listener);

    public static void StopListening(string eventName, Action<EventNameValues> listener) =>
        Remove(inputController?.eventDictionary, eventName, listener);

    public static void StopListening(string eventName, Action<EventParam> listener) =>
        Remove(inputController?.eventParamDictionary, eventName, listener);

    public static void TriggerEvent(string eventName, EventNameValues record) =>
        inputController?.eventDictionary.GetValueOrDefault(eventName)?.Invoke(record);

    public static void TriggerEvent(string eventName, EventParam touch) =>
        inputController?.eventParamDictionary.GetValueOrDefault(eventName)?.Invoke(touch);

    protected override void OnCreate() => inputController = this;

    protected override void OnStart() => gameProgressData = World.Find<GameProgressData>();

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            Announce(TouchBegan);
        else if (Pointer.IsDown && (Pointer.Finger == Touch.Mouse || Pointer.StagePosition != lastPlace))
            Announce(TouchMoved);
        if (Pointer.WentUp && !Pointer.IsDown)
            Announce(TouchEnded);
        lastPlace = Pointer.StagePosition;
    }

    private void Announce(string name)
    {
        var position = Pointer.StagePosition with { Y = Screen.Height - Pointer.StagePosition.Y };
        TriggerEvent(name, new EventParam(position));
        var record = new EventNameValues
        {
            timeStamp = Clock.Now,
            Name = name,
            Values =
            [
                position.X.ToString(CultureInfo.InvariantCulture),
                position.Y.ToString(CultureInfo.InvariantCulture),
            ],
        };
        TriggerEvent(GeneralEvent, record);
        gameProgressData?.AddEventData(record);
    }

    private static void Add<T>(Dictionary<string, Action<T>?>? bus, string eventName, Action<T> listener) =>
        bus?[eventName] = bus.GetValueOrDefault(eventName) + listener;

    private static void Remove<T>(Dictionary<string, Action<T>?>? bus, string eventName, Action<T> listener)
    {
        if (bus?.ContainsKey(eventName) == true)
            bus[eventName] -= listener;
    }
}
