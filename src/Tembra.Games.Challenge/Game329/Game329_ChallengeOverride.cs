using Tembra.Games.Challenge.Sets.TwoAnswers;

namespace Tembra.Games.Challenge.Game329;

/// <summary>Each challenge has two right answers, and asks again after the first.</summary>
public sealed class Game329_ChallengeOverride : TwoAnswerController;
