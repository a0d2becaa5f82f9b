namespace Tembra.Games.Challenge.Shared;

/// <summary>The things that a right placement switches on.</summary>
public sealed record ObjectToOnOff(params SceneObject[] optionObjects);
