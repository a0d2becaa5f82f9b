namespace Tembra.App.Framework.Rewards;

/// <summary>One kind of reward: its sound, and how to put its particle emitters on an object.</summary>
public sealed record RewardEffect(string Name, AudioClip? Sound, Action<SceneObject> Build);
